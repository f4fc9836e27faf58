import { onTestFinished } from 'vitest';
import { openMarketplace } from '../../server/testing';
import type { Action } from '../../src/core/store/actions';
import type { StoreState } from '../../src/core/store/store';
import { FRAME } from './runtime/clock';
import { createDevice, type Device } from './runtime/device';
import type { Fiber, View } from './runtime/fabric';
import { fontFaults } from './runtime/fonts';
import { layoutFaults } from './runtime/inspection';
import type { Frame, Point } from './runtime/layout';
import { propFaults } from './runtime/propFaults';
import { inSight, isEnabled, matches, nameOf, roleOf, type Text, textsOf, topModal } from './runtime/queries';
import { Runtime } from './runtime/runtime';
import { isPage } from './runtime/views';

/** How long to wait for something, and how often to check, in the app's own milliseconds. */
const PATIENCE = 15_000;
const GLANCE = 50;

const BETWEEN_PRESSES = 500;

type Store = { dispatch: (action: Action) => void; getState: () => StoreState };

/**
 * The Android app on a simulated phone, with its own marketplace. Every step throws the errors that the app has made
 * since the last one: an uncaught error, an unhandled rejection, a logged warning, a text outside a `Text`, a call that
 * no fake has. Every touch checks the layout first.
 */
export class Phone {
  readonly server = openMarketplace();
  readonly device: Device = createDevice(this.server.app.fetch);
  runtime = new Runtime(this.device, Date.now(), null);
  private lastTapAt = 0;

  /** Starts the app again, with a link as if the user had followed one in another app. */
  async start(link: string | null = null) {
    this.runtime.stop();
    this.runtime = new Runtime(this.device, this.runtime.clock.now, link);
    this.runtime.start();
    await this.waitFor('the first screen', () => textsOf(this.views).length);
  }

  /** The user leaves the app, Android ends it, and it is started again. */
  async restart(link: string | null = null) {
    await this.emit('appStateDidChange', { app_state: 'background' });
    await this.start(link);
  }

  /** The views that are in sight. */
  get views(): View[] {
    return inSight(this.runtime.fabric.roots);
  }

  /** Where a view is on the screen. */
  boxOf(view: View): Frame {
    return this.runtime.fabric.layout.boxOf(view);
  }

  /** Whether a box cuts off the lower end of a view. What is on a page counts as whole if the page is. */
  isCutOff(view: View): boolean {
    const { layout } = this.runtime.fabric;
    const bottomOf = (each: View) => this.boxOf(each).y + this.boxOf(each).height;
    const whole = layout.pathOf(view).findLast(isPage) ?? view;
    // Frames are rounded to pixels.
    const cuts = (box: View) => box.props.overflow === 'hidden' && bottomOf(whole) > bottomOf(box) + 1;
    return layout.pathOf(whole).some(cuts);
  }

  /** Throws all faults in the layout, the fonts and the props of the visible views. */
  inspect() {
    const { views, device, runtime } = this;
    const faults = [
      ...layoutFaults(views, runtime.fabric.layout),
      ...fontFaults(views, runtime.fonts),
      ...views.flatMap((view) => propFaults(view, device)),
    ];
    if (faults.length) throw new Error([...new Set(faults)].join('\n'));
  }

  /** The outermost store, since some screens have a store of their own inside it. */
  get store(): Store {
    let store: unknown;
    for (let fiber: Fiber | null = this.views.at(-1)!.fiber; fiber; fiber = fiber.return) {
      store = fiber.memoizedProps?.store ?? store;
    }
    return store as Store;
  }

  /** Lets so many of the app's milliseconds pass. */
  wait(duration = 0) {
    return this.runtime.run(duration);
  }

  /** Lets the app run until `look` finds something, and returns that. */
  async waitFor<Found>(what: string, look: () => Found | Promise<Found>): Promise<NonNullable<Found>> {
    for (let waited = 0; waited <= PATIENCE; waited += GLANCE) {
      await this.wait(waited && GLANCE);
      const found = await look();
      if (found) return found;
    }
    const controls = this.views.filter(roleOf).map((view) => `${roleOf(view)} "${nameOf(view)}"`);
    throw new Error(`Waited in vain for ${what}. In sight:\n${[...textsOf(this.views), ...controls].join('\n')}`);
  }

  shows(text: Text): boolean {
    return textsOf(this.views).some((shown) => matches(shown, text));
  }

  hasButton(name: Text): boolean {
    return this.views.some((view) => roleOf(view) === 'button' && matches(nameOf(view), name));
  }

  async see(text: Text) {
    await this.waitFor(`the text ${text}`, () => this.shows(text));
  }

  /** The first enabled control with this name and one of the roles. */
  find(name: Text, ...roles: string[]): Promise<View> {
    const fits = (view: View) => roles.includes(String(roleOf(view))) && isEnabled(view) && matches(nameOf(view), name);
    return this.waitFor(`the ${roles.join(' or ')} ${name}`, () => this.views.find(fits));
  }

  /** Taps a control, but never so soon after the last that the two make a double tap. */
  async press(name: Text, ...roles: string[]) {
    await this.wait(Math.max(0, this.lastTapAt + BETWEEN_PRESSES - this.runtime.clock.now));
    await this.tap(name, ...roles);
  }

  /** Scrolls to a control, and taps its middle. */
  async tap(name: Text, role = 'button', ...otherRoles: string[]) {
    await this.scrollIntoSight(await this.find(name, role, ...otherRoles));
    const control = await this.find(name, role, ...otherRoles);
    const { width, height } = this.runtime.fabric.layout.frameOf(control);
    this.lastTapAt = this.runtime.clock.now;
    await this.drag(control, [[width / 2, height / 2]]);
  }

  /** Scrolls the pages around a view up or down, if its middle is not on them. */
  async scrollIntoSight(view: View) {
    const { fabric } = this.runtime;
    for (const page of fabric.layout.pathOf(view).filter(isPage)) {
      const [box, room] = [this.boxOf(view), this.boxOf(page)];
      const fromMiddle = box.y + box.height / 2 - (room.y + room.height / 2);
      if (Math.abs(fromMiddle) < room.height / 2) continue;
      fabric.scrollTo(page, { y: fabric.layout.offsetOf(page).y + fromMiddle });
    }
    await this.wait();
  }

  /** Moves a finger over the points and lifts it. They are relative to the view's corner at the start of the drag. */
  async drag(view: View, points: [x: number, y: number][]) {
    this.inspect();
    const places = points.map(([x, y]) => this.runtime.fabric.layout.toScreen(view, { x, y }));
    for (const [index, place] of places.entries()) await this.touch(view, index ? 'TouchMove' : 'TouchStart', place);
    await this.touch(view, 'TouchEnd', places.at(-1)!);
  }

  /** Sends one event of a touch that began on a view, and is now at this place of the screen. */
  touch(view: View, event: string, { x, y }: Point) {
    const corner = this.runtime.fabric.layout.has(view) ? this.boxOf(view) : { x, y };
    const place = { pageX: x, pageY: y, locationX: x - corner.x, locationY: y - corner.y };
    const touch = { ...place, identifier: 0, target: view.tag, timestamp: this.runtime.clock.now };
    return this.send(view, event, { ...touch, touches: event === 'TouchEnd' ? [] : [touch], changedTouches: [touch] });
  }

  /** Replaces the text of a field. */
  async type(name: Text, text: string) {
    const field = await this.find(name, 'textbox');
    this.runtime.keyboard.focus(field);
    await this.wait(FRAME);
    this.runtime.editTexts.replace(field, 0, Infinity, text);
    await this.wait();
  }

  /** Presses the keyboard's key that ends the input of a field. */
  async submit(name: Text) {
    const field = await this.find(name, 'textbox');
    await this.send(field, 'SubmitEditing', { text: field.props.text });
    if (field.props.submitBehavior === 'blurAndSubmit') this.runtime.keyboard.blur();
    await this.wait();
  }

  /** Presses the back button, which Android gives to a modal first. */
  back() {
    const modal = topModal(this.runtime.fabric.roots);
    return modal ? this.send(modal, 'RequestClose') : this.emit('hardwareBackPress');
  }

  /** Sends an event of a native view. */
  send(view: View, event: string, payload?: object) {
    this.runtime.fabric.send(view, event, payload);
    return this.wait();
  }

  /** Sends an event of a native module. */
  emit(event: string, payload?: unknown) {
    this.runtime.emit(event, payload);
    return this.wait();
  }

  /** Holds the phone upright and turns its camera to a heading, in degrees clockwise from north. */
  face(heading: number) {
    const rotation = { alpha: (-heading * Math.PI) / 180, beta: Math.PI / 2, gamma: 0 };
    return this.emit('deviceMotionDidUpdate', { rotation });
  }

  /** Signs a guest in as one of the demo accounts, by the number at the end of its phone number. */
  async signIn(account: number) {
    await this.press('پروفایل', 'tab');
    await this.signInHere(account);
  }

  /** The same on the current screen, if it offers the sign-in. */
  async signInHere(account: number) {
    await this.press('ورود به حساب کاربری');
    await this.press('ورود با رمز عبور ثابت');
    await this.type('شماره موبایل', `0912000${String(account).padStart(4, '0')}`);
    await this.type('رمز عبور', 'varno123');
    await this.submit('رمز عبور');
    await this.waitFor('the user', () => this.store.getState().auth.user);
  }
}

/** A phone for one test, with the app started. `device` says where it differs from the usual one. */
export async function startPhone(device: Partial<Device> = {}): Promise<Phone> {
  const phone = new Phone();
  Object.assign(phone.device, device);
  onTestFinished(() => phone.runtime.stop());
  await phone.start();
  return phone;
}
