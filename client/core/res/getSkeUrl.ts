/** The two files of a skeleton: its data, as JSON or in the short form, and its picture. */
export function getSkeUrl(folder: string, json = false, name = 'skeleton'): [data: string, picture: string] {
  return [`${folder}/${name}.${json ? 'json' : 'sk'}`, `${folder}/${name}.png`];
}
