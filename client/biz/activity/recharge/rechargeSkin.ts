/**
 * Gives the path of a recharge picture from its bare name.
 */
export const rechargeSkin = (name: string) => `view_assets/chongzhi/${name}.png`;
