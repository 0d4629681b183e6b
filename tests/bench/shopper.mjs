/** In the page: resolves with the time at which all targets stand on the screen, and can be pressed if they must. */
function whenDrawn(targets, mustBePressable) {
  const find = ({selector, text}) =>
    text === undefined
      ? [...document.querySelectorAll(selector)]
      : [...document.querySelectorAll(`${selector} *`)].filter(
          element => element.childElementCount === 0 && element.textContent === text,
        );
  const isDrawn = element => {
    if (element instanceof HTMLImageElement && !(element.complete && element.naturalWidth > 0)) {
      return false;
    }
    const {left, top, width, height} = element.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    return mustBePressable
      ? element.contains(document.elementFromPoint(x, y))
      : element.checkVisibility({visibilityProperty: true}) && x > 0 && y > 0 && y < innerHeight;
  };
  return new Promise(resolve => {
    const look = () =>
      requestAnimationFrame(() =>
        targets.every(target => find(target).some(isDrawn))
          ? requestAnimationFrame(() => resolve(performance.now()))
          : look(),
      );
    look();
  });
}

/** Opens a page on a device on which the app was opened before. */
export async function openDevice(browser) {
  const context = await browser.newContext({
    viewport: {width: 390, height: 844},
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'ro-RO',
  });
  await context.addInitScript(`globalThis.whenDrawn = ${whenDrawn}`);
  await context.addInitScript(() => {
    localStorage.setItem('welcome-presented', 'true');
    localStorage.setItem('consents', '[]');
    addEventListener('pointerdown', ({timeStamp}) => (globalThis.tappedAt = timeStamp), true);
  });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable', {timeDomain: 'threadTicks'});
  return {page, devTools, close: () => context.close()};
}

/** Milliseconds that the page's main thread has worked: other programs on this machine don't add to them. */
export async function workOf({devTools}) {
  const {metrics} = await devTools.send('Performance.getMetrics');
  return metrics.find(({name}) => name === 'TaskDuration').value * 1000;
}

export const untilDrawn = ({page}, targets, {mustBePressable = false} = {}) =>
  page.evaluate(([sought, pressable]) => globalThis.whenDrawn(sought, pressable), [targets, mustBePressable]);

/** One quick swipe up with a finger. The list goes on by itself. */
export async function fling({devTools}) {
  const MOVES = 6;
  const startedAt = Date.now() / 1000;
  const touch = (type, move, y) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      timestamp: startedAt + move * 0.016,
      touchPoints: y === undefined ? [] : [{x: 195, y}],
    });
  await touch('touchStart', 0, 700);
  for (let move = 1; move <= MOVES; move++) {
    await touch('touchMove', move, 700 - move * 90);
  }
  await touch('touchEnd', MOVES);
}
