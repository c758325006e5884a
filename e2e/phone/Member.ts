import {setTimeout as wait} from 'node:timers/promises';
import type {Phone} from './Phone';
import {textOf, type View} from './ViewTree';

const isField = (view: View) => view.viewName.endsWith('TextInput') || view.viewName.endsWith('TextInputView');

/** What a member sees on the phone, and does there. */
export class Member {
  constructor(private phone: Phone) {}

  /** All that it says, from the top down, with the pages that lie beneath. */
  get texts() {
    return this.phone.application.tree.views.filter(view => view.viewName === 'RCTText').map(textOf);
  }

  /** The view in front with this text or label. */
  find(name: string) {
    const {views} = this.phone.application.tree;
    return views.filter(view => view.props.accessibilityLabel === name || (view.viewName === 'RCTText' && textOf(view) === name)).at(-1);
  }

  /** The address of the picture in front with this label. */
  getPicture(name: string) {
    const getAddress = ({props, children}: View): string | undefined => {
      const [source] = [props.source ?? props.src].flat() as ({uri?: string} | undefined)[];
      return source?.uri ?? children.map(getAddress).find(Boolean);
    };
    const view = this.find(name);
    return view && getAddress(view);
  }

  /** Whether a screen reader gets to it. */
  canRead(text: string) {
    return this.phone.application.tree.readable.some(view => view.viewName === 'RCTText' && textOf(view) === text);
  }

  async waitUntil(what: string, check: () => unknown, seconds = 20) {
    for (const end = Date.now() + seconds * 1000; !check(); await wait(50)) {
      if (this.phone.errors.length > 0 || Date.now() > end)
        throw new Error(`${what} is missing. The screen says: … ${this.texts.join(' | ').slice(-1000)}`);
    }
  }

  async see(name: string) {
    await this.waitUntil(`"${name}"`, () => this.find(name));
  }

  async lose(name: string) {
    await this.waitUntil(`The end of "${name}"`, () => !this.find(name));
  }

  async press(name: string) {
    await this.hold(name, 60);
  }

  async hold(name: string, ms: number) {
    await this.see(name);
    const view = this.find(name) as View;
    const send = (event: string, isDown: boolean) => {
      const at = {identifier: 0, pageX: 200, pageY: 10, locationX: 5, locationY: 5, target: view.tag, timestamp: Date.now()};
      this.phone.application.tree.fire(view, event, {touches: isDown ? [at] : [], changedTouches: [at], timestamp: at.timestamp});
    };
    send('topTouchStart', true);
    await wait(ms);
    send('topTouchEnd', false);
  }

  /** Types into the field with this label. */
  async type(name: string, text: string) {
    await this.see(name);
    const field = this.phone.application.tree.views.filter(view => isField(view) && view.props.accessibilityLabel === name).at(-1);
    if (!field) throw new Error(`"${name}" is no field`);
    this.phone.application.tree.fire(field, 'topChange', {text, eventCount: 1});
  }
}
