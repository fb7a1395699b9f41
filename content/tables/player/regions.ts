import { REGIONS } from '../../names/regions';
import { listed } from '../table';

export interface RegionRow {
  id: number;
  region: string;
}

export interface CityRow {
  id: number;
  regionid: number;
  city: string;
}

export const regions = listed(
  'regiondate',
  REGIONS.map(([region], index): RegionRow => ({ id: index + 1, region: region! })),
);

/** The id is the province followed by the city as two digits. */
export const cities = listed(
  'regioncity',
  REGIONS.flatMap(([, ...names], index) =>
    names.map((city, place): CityRow => ({ id: (index + 1) * 100 + place + 1, regionid: index + 1, city })),
  ),
);
