import { readFileSync } from 'node:fs';
import { sourceFiles } from '../files';

/** Views that have not added themselves to `Views`: whoever opens one of them would go unchecked. */
export function untypedViews(folder = 'client'): string[] {
  return sourceFiles(folder)
    .filter((file) => !file.endsWith('.test.ts'))
    .flatMap((file) => {
      const text = readFileSync(file, 'utf8');
      return [...text.matchAll(/^@gameview\('(\w+)'/gm)]
        .filter(([, name]) => !text.includes(` ${name}: typeof `))
        .map(
          ([, name]) =>
            `${file}: end it with declare module '…/core/hub/views' { interface Views { ${name}: typeof ${name} } }`,
        );
    });
}
