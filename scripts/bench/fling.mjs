/** The time that nineteen frames of twenty stay below, while a finger throws the page eight times. */
export async function fling(page) {
  await page.evaluate(() => {
    window.frames = [];
    let last = performance.now();
    const next = (now) => {
      window.frames.push(now - last);
      last = now;
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
  });
  const session = await page.context().newCDPSession(page);
  const touch = (type, ...touchPoints) => session.send('Input.dispatchTouchEvent', { type, touchPoints });
  for (let count = 0; count < 8; count += 1) {
    await touch('touchStart', { x: 200, y: 650 });
    for (let y = 600; y > 150; y -= 75) await touch('touchMove', { x: 200, y });
    await touch('touchEnd');
    await page.waitForTimeout(200);
  }
  return page.evaluate(() => {
    const sorted = window.frames.sort((a, b) => a - b);
    return sorted[Math.floor(sorted.length * 0.95)];
  });
}
