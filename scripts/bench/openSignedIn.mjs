/** The app on a device where this member is signed in; `session` is the answer of the sign-in service. */
export async function openSignedIn(browser, url, session) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  await page.goto(`${url}/favicon.ico`);
  await page.evaluate((kept) => {
    const text = JSON.stringify({
      ...kept,
      createdAt: '2024-05-01',
      idTokenUntil: Date.now() + kept.idTokenLife,
    });
    localStorage.setItem('fotella.session', text);
  }, session);
  await page.goto(url);
  await page.getByRole('tab', { name: 'Shop' }).waitFor();
  return page;
}
