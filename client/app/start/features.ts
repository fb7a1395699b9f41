/** The second script: all views, scripts and services. It is fetched while the player logs in. */
import { ModuleRegistry } from '../../biz/module/ModuleRegistry';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { classes } from '../../engine/base/classes';
import { Script } from '../../engine/nodes/script';
import { BaseMgr } from '../../net/BaseMgr';

type Module = Record<string, unknown>;

// Views register themselves when their file is read. Game masters and builders have theirs apart.
import.meta.glob(['../../**/[A-Z]*{Layer,View}.ts', '!../../{engine,ui/parts}/**', '!../../biz/social/console/**'], {
  eager: true,
});

const scripts = import.meta.glob<Module>(
  ['../../**/*Ctrl.ts', '../../**/ctrl/*.ts', '!../../**/*.{test,tour,page}.ts'],
  {
    eager: true,
  },
);
const services = import.meta.glob<Module>(['../../**/*Mgr.ts', '!../../{engine,core}/**'], { eager: true });

/** The classes that the files are named after, by their path without its ending. */
function* classesOf<C extends typeof Script>(modules: Record<string, Module>, base: C) {
  for (const [file, module] of Object.entries(modules)) {
    const path = file.replace(/^(\.\.\/)+|\.ts$/g, '');
    const name = path.slice(path.lastIndexOf('/') + 1);
    const of = module[name];
    if (typeof of === 'function' && of.prototype instanceof base) yield { path, name, of: of as new () => object };
  }
}

/** Pages name their scripts by the path of the file. */
export function registerScripts(): void {
  for (const { path, of } of classesOf(scripts, Script)) classes.add(path, of);
}

/** The root layer takes the services by their names. */
export function registerServices(): void {
  for (const { name, of } of classesOf(services, BaseMgr)) classes.add(name, of);
  ServiceHub.modules = ModuleRegistry;
}
