import { classes } from '../../engine/base/classes';
import { onReset } from '../../engine/base/reset';
import { Dialog } from '../../engine/dialogs/dialog';
import type { View } from '../../engine/nodes/view';
import { UI_SHOW_TYPE } from '../tables/UIConst';
import { fitView } from './fitView';
import type { ViewClass, ViewOptions } from './ViewOptions';
import { addLife, announceItself } from './viewLife';

// biome-ignore lint/suspicious/noExplicitAny: every view has arguments of its own
type AnyView = new (...args: any[]) => View;

/**
 * Registers a view under the name that everybody opens it by. Its instances fit the screen, get their close button wired
 * and lose their timers and listeners when they close.
 */
export function gameview(name: string, options: ViewOptions = {}) {
  return <C extends AnyView>(of: C, _context: ClassDecoratorContext<C>): C => {
    const isDialog = of.prototype instanceof Dialog;
    class Registered extends (of as AnyView) {
      // Each of them is its own, since a view may extend another one that is registered too.
      static readonly __clsName = name;
      static readonly __res = options.res;
      static readonly __showOnce = options.showOnce ?? false;
      static readonly __showAfterLoaded = options.showAfterLoaded ?? false;
      static __isRootView = options.isRootView ?? false;
      static __isFullScreen = options.isFullScreen ?? false;
      static __zorderLevel = options.zorderLevel;
      static __showType = options.subView ? UI_SHOW_TYPE.TYPE_NONE : undefined;
      static __isShowTypeLocked = false;
      static readonly __anyShowType = options.anyShowType ?? false;
      // The dialog layer reads these two.
      static modalClose = options.modalClose ?? isDialog;
      static modalAlpha = typeof options.modal === 'number' ? options.modal : undefined;

      // biome-ignore lint/suspicious/noExplicitAny: passed on as they are
      constructor(...args: any[]) {
        super(...args);
        // A class that extends this one decides about itself.
        if (new.target !== Registered) return;
        this.name ||= name;
        fitView(this, options);
        addLife(this, options.keepAfterClose ?? false);
        if (!((Registered as ViewClass).__showType! > UI_SHOW_TYPE.TYPE_ADD_CHILD)) announceItself(this);
      }
    }
    Object.defineProperty(Registered, 'name', { value: name });
    classes.add(name, Registered);
    // Its first opener changes these.
    const { __isRootView, __showType, __isShowTypeLocked } = Registered;
    onReset(() => Object.assign(Registered, { __isRootView, __showType, __isShowTypeLocked }));
    return Registered as unknown as C;
  };
}
