import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { expect, type Locator, type Page, test } from '@playwright/test';
import type { Language } from './looks.ts';
import { inLanguage, type Words } from './words.ts';

const roles = ['button', 'link', 'tab', 'checkbox', 'radio', 'switch', 'menuitem', 'option'];
const controls = ['button', 'a', '[tabindex="0"]', ...roles.map((role) => `[role=${role}]`)].join();

declare global {
  interface Window {
    /** Only test builds have it. */
    openPage: (name: string, params: object) => Promise<void>;
    /** Back to the home, with nothing above it. */
    closePages: () => Promise<void>;
  }
}

/** The button that floats over every screen of a test build is no part of what customers see. */
export const withoutTools = '*:has(> [data-testid="btn-floating"]) { visibility: hidden }';

const english = (words: Words) => (typeof words === 'string' ? words : words.en);

/** Reports name the step, and point to the line of the journey instead of this file. */
const step = (title: string, body: () => Promise<unknown>) =>
  test.step(title, async () => void (await body()), { box: true });

/**
 * A person with the app in hand, who knows it by what stands on the screen. Words are English; in Indonesian the same
 * texts are looked for. Each screen that is passed leaves a picture.
 */
export class Customer {
  readonly page: Page;
  private language: Language;
  private readonly pictures: string | undefined;
  private lastPicture: Buffer = Buffer.alloc(0);
  private lastAddress = '';
  private count = 0;

  /** Without a folder for them there are no pictures. */
  constructor(page: Page, language: Language, pictures?: string) {
    this.page = page;
    this.language = language;
    this.pictures = pictures;
    if (pictures) rmSync(pictures, { recursive: true, force: true });
  }

  /** Turns the test build, which maintenance leaves alone, into the app that customers have. */
  async hasReleasedApp() {
    await this.page.addInitScript(() => localStorage.setItem('mmkv.default/_async_storage_config', '"debug"'));
    await this.page.route(/\.(js|bundle)(\?|$)/, async (route) => {
      const response = await route.fetch();
      const body = (await response.text()).replaceAll('com.zevok.dovra.debug', 'com.zevok.dovra');
      await route.fulfill({ response, body });
    });
  }

  /** Starts the app, at an address of its own or where it starts by itself. */
  opens(address = '/') {
    return step(`opens ${address}`, () => this.page.goto(address));
  }

  /** For a page that customers reach by ways that journeys of its own go. */
  opensPage(name: string, params: object = {}) {
    return step(`opens the page ${name}`, async () => {
      await this.page.waitForFunction(() => 'openPage' in window);
      await this.page.evaluate(([name, params]) => window.openPage(name, params), [name, params] as const);
    });
  }

  sees(words: Words) {
    return step(`sees "${english(words)}"`, async () => {
      await this.text(words).first().waitFor();
      await this.takePicture(english(words));
    });
  }

  doesNotSee(words: Words) {
    return step(`does not see "${english(words)}"`, () => expect(this.text(words)).toHaveCount(0));
  }

  /** Presses a control by its words or label; a text that lies in a row presses the row. */
  presses(words: Words) {
    return step(`presses "${english(words)}"`, async () => {
      const text = this.text(words);
      const control = this.shown(this.page.locator(controls).filter({ hasText: this.say(words) })).or(
        this.field(words),
      );
      await control.or(text).first().waitFor();
      if (this.page.url() !== this.lastAddress) await this.takePicture(english(words));
      let place = { x: 0, y: 0 };
      // Looks again each time: the screen that shows the words at first may be on its way out.
      await expect(async () => {
        const target = ((await control.count()) ? control : text).last();
        await target.click({ trial: true, timeout: 2000 });
        place = await target.evaluate((element) => {
          const { x, y, width, height } = element.getClientRects()[0]!;
          return { x: x + width / 2, y: y + height / 2 };
        });
      }).toPass({ intervals: [50], timeout: 60_000 });
      // Once, however long the page is busy with what it opens.
      await this.page.mouse.click(place.x, place.y);
    });
  }

  /** Draws the knob of a control from its left end to its right. */
  swipes(words: Words) {
    return step(`swipes "${english(words)}"`, async () => {
      const { x, y, width, height } = (await this.shown(this.page.getByRole('button', { name: this.say(words) }))
        .last()
        .boundingBox())!;
      await this.page.mouse.move(x + 20, y + height / 2);
      await this.page.mouse.down();
      await this.page.mouse.move(x + width - 20, y + height / 2, { steps: 10 });
      await this.page.mouse.up();
    });
  }

  /** Takes a row by the handle at its right end, drops it where another one above is, and again if it slips away. */
  drags(words: Words, to: Words) {
    return step(`drags "${english(words)}" to "${english(to)}"`, async () => {
      const placeOf = async (words: Words) => (await this.text(words).first().boundingBox())!.y;
      const isAbove = async () => (await placeOf(words)) < (await placeOf(to));
      const x = this.page.viewportSize()!.width - 28;
      await expect(async () => {
        const [from, target] = [await placeOf(words), await placeOf(to)];
        await this.page.mouse.move(x, from);
        await this.page.mouse.down();
        // A hand closes before it moves.
        await this.page.waitForTimeout(100);
        await this.page.mouse.move(x, target, { steps: 20 });
        await this.takePicture('dragged');
        await this.page.mouse.up();
        await expect.poll(isAbove, { timeout: 2000 }).toBe(true);
      }).toPass();
    });
  }

  /** The first digit on the pad, once that is ready, the others on the keyboard. */
  typesPin(pin: string) {
    return step(`types the PIN ${pin}`, async () => {
      // The page that is about to give way may show the same digit, as a number of its own.
      await this.shown(this.page.getByRole('button', { name: pin[0]!, exact: true }))
        .last()
        .waitFor();
      await this.presses(pin[0]!);
      await this.page.keyboard.type(pin.slice(1));
    });
  }

  /** Draws the page down with a finger. */
  pullsToRefresh() {
    return step('pulls to refresh', async () => {
      const finger = await this.page.context().newCDPSession(this.page);
      const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
        finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 200, y }] });
      await touch('touchStart', 300);
      for (let y = 320; y <= 560; y += 20) await touch('touchMove', y);
      await touch('touchEnd');
    });
  }

  /** The control is there, but does nothing yet. */
  cannotPress(words: Words) {
    return step(`cannot press "${english(words)}"`, () =>
      expect(this.shown(this.page.locator(controls).filter({ hasText: this.say(words) })).last()).toBeDisabled(),
    );
  }

  /** From here on the app is expected to speak another language. */
  reads(language: Language) {
    this.language = language;
  }

  /** Fills the field of that label. */
  types(label: Words, value: string) {
    return step(`types "${value}" as "${english(label)}"`, async () => {
      await this.isFree();
      await this.field(label).last().fill(value);
    });
  }

  /** Nobody does anything under a cover that says "just a moment": it takes no step, and gives the focus back as it goes. */
  private isFree() {
    return expect(this.page.locator('[aria-modal] [aria-busy=true]')).toHaveCount(0);
  }

  goesBack() {
    return step('goes back', async () => {
      await this.isFree();
      await this.page.goBack();
    });
  }

  goesForward() {
    return step('goes forward', () => this.page.goForward());
  }

  reloads() {
    return step('reloads the page', () => this.page.reload());
  }

  /** Leaves the app in the background for a while, as for a look into another one. */
  looksElsewhere(meanwhile: () => Promise<unknown>) {
    const turn = (state: 'hidden' | 'visible') =>
      this.page.evaluate((state) => {
        Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, state);
    return step('looks elsewhere', async () => {
      await turn('hidden');
      await meanwhile();
      await turn('visible');
    });
  }

  /** Moves the page until the words are in view; what lies far below is drawn on the way. */
  scrollsTo(words: Words) {
    return step(`scrolls to "${english(words)}"`, async () => {
      await this.scrollsUntil(() => this.text(words).last().scrollIntoViewIfNeeded({ timeout: 100 }));
      await this.takePicture(english(words));
    });
  }

  /** Turns the wheel, down or up, until that holds: long lists draw only the rows around those that are seen. */
  scrollsUntil(holds: () => Promise<void>, distance = 500) {
    return step('scrolls on', async () => {
      const { width, height } = this.page.viewportSize()!;
      await this.page.mouse.move(width / 2, height / 2);
      await expect(async () => {
        await this.page.mouse.wheel(0, distance);
        await holds();
      }).toPass({ intervals: [100], timeout: 60_000 });
    });
  }

  /** In front of the customer's eyes, not only further along the page. */
  hasInView(words: Words) {
    return step(`has "${english(words)}" in view`, () => expect(this.text(words).first()).toBeInViewport());
  }

  /** The next key goes to that control. */
  standsOn(words: Words) {
    return step(`stands on "${english(words)}"`, () => expect(this.field(words).last()).toBeFocused());
  }

  /** The tab or area is there and open. */
  isOnTab(words: Words) {
    return step(`is on "${english(words)}"`, async () => {
      await this.shown(this.page.getByRole('tab', { name: this.say(words), selected: true }))
        .first()
        .waitFor();
      await this.takePicture(english(words));
    });
  }

  /** Keeps the screen as it is now, unless it looks like the picture before. */
  async takePicture(name: string) {
    this.lastAddress = this.page.url();
    if (!this.pictures) return;
    const picture = await this.page.screenshot({ animations: 'disabled', style: withoutTools });
    if (picture.equals(this.lastPicture)) return;
    this.lastPicture = picture;
    this.count += 1;
    const title = name.toLowerCase().replace(/\W+/g, '-').slice(0, 40);
    mkdirSync(this.pictures, { recursive: true });
    writeFileSync(path.join(this.pictures, `${String(this.count).padStart(2, '0')}-${title}.png`), picture);
  }

  private say = (words: Words) => inLanguage(this.language, words);
  private text = (words: Words) => this.shown(this.page.getByText(this.say(words)));
  private field = (words: Words) =>
    this.shown(this.page.getByLabel(this.say(words)).or(this.page.getByPlaceholder(this.say(words))));
  /** Screens below the one in front stay in the page. */
  private shown = (found: Locator) => found.filter({ visible: true });
}
