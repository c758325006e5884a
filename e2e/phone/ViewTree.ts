import type {Engine} from './Engine';

type Props = Record<string, unknown>;
export type View = {tag: number; viewName: string; props: Props; instanceHandle: unknown; children: View[]};

export const SCREEN = {width: 390, height: 844};
const LINE = 48;

const size = (value: unknown, otherwise: number) => (typeof value === 'number' && value > 0 ? value : otherwise);

/** The text that a view shows. */
export const textOf = (view: View): string =>
  view.viewName === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

/** What stands on the screen. Nothing is laid out: a view has the size that its style names, or the screen's width. */
export class ViewTree {
  private roots = new Map<number, View[]>();
  private laidOut = new Set<number>();
  private handle: (instance: unknown, name: string, event: object) => void = () => {};

  constructor(private engine: Engine) {
    const clone = (view: View, change: Partial<View>) => ({...view, ...change});
    const measured = [0, 0, SCREEN.width, LINE, 0, 0];
    engine.realm.nativeFabricUIManager = {
      createNode: (tag: number, viewName: string, _root: number, props: Props, instanceHandle: unknown): View => ({
        tag,
        viewName,
        props: {...props},
        instanceHandle,
        children: [],
      }),
      cloneNode: (view: View) => clone(view, {}),
      cloneNodeWithNewChildren: (view: View) => clone(view, {children: []}),
      cloneNodeWithNewProps: (view: View, props: Props) => clone(view, {props: {...view.props, ...props}}),
      cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => clone(view, {children: [], props: {...view.props, ...props}}),
      createChildSet: () => [],
      appendChild: (parent: View, child: View) => {
        parent.children = [...parent.children, child];
        return parent;
      },
      appendChildToSet: (set: View[], child: View) => void set.push(child),
      completeRoot: (root: number, views: View[]) => {
        this.roots.set(root, views);
        this.layOut(views);
      },
      registerEventHandler: (handle: typeof this.handle) => {
        this.handle = handle;
      },
      measure: (_view: View, done: (...frame: number[]) => void) => done(...measured),
      measureInWindow: (_view: View, done: (...frame: number[]) => void) => done(...measured.slice(0, 4)),
      measureLayout: (_view: View, _other: View, _fail: () => void, done: (...frame: number[]) => void) => done(...measured.slice(0, 4)),
      dispatchCommand() {},
      sendAccessibilityEvent() {},
      setIsJSResponder() {},
      setNativeProps() {},
      unstable_DefaultEventPriority: 16,
      unstable_DiscreteEventPriority: 1,
      unstable_ContinuousEventPriority: 4,
      unstable_IdleEventPriority: 32,
      unstable_getCurrentEventPriority: () => 16,
    };
  }

  fire(view: View, name: string, event: object) {
    this.engine.guard(this.handle)(view.instanceHandle, name, {target: view.tag, ...event});
  }

  remove(root: number) {
    this.roots.delete(root);
  }

  /** Every view that isn't hidden, those in front last. */
  get views() {
    return this.find(view => view.props.display === 'none');
  }

  /** Those that a screen reader gets to: TalkBack by the first property, VoiceOver by the second. */
  get readable() {
    return this.find(view => view.props.importantForAccessibility === 'no-hide-descendants' || !!view.props.accessibilityElementsHidden);
  }

  private find(isLeftOut: (view: View) => boolean) {
    const all: View[] = [];
    const add = (views: View[]) => {
      for (const view of views) {
        if (isLeftOut(view)) continue;
        all.push(view);
        add(view.children);
      }
    };
    for (const views of this.roots.values()) add(views);
    return all;
  }

  private layOut(views: View[]) {
    for (const view of views) {
      if (view.props.onLayout && !this.laidOut.has(view.tag)) {
        this.laidOut.add(view.tag);
        const layout = {x: 0, y: 0, width: size(view.props.width, SCREEN.width), height: size(view.props.height, LINE)};
        setImmediate(() => this.fire(view, 'topLayout', {layout}));
      }
      this.layOut(view.children);
    }
  }
}
