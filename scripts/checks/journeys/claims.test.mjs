import { describe, test } from 'node:test';
import { press, startBrowser } from '../browser.mjs';

const openPage = startBrowser();

describe('a claim in a browser', () => {
  test('a lost bag is claimed, also after it was forgotten, and back leads to the claims', async () => {
    const deepLink = 'quorvanta://insurance/myinsurance?initialPage=1';
    const page = await openPage({ root: 'INSURANCE', deepLink });
    const fill = async (answers) => {
      for (const [question, answer] of Object.entries(answers)) {
        await page.getByLabel(question, { exact: true }).fill(answer);
      }
    };

    await press(page, 'Make a New Claim');
    await press(page, 'Travel Full');
    await page.getByRole('button', { name: 'Choose' }).nth(1).click();
    await press(page, 'How can the insurer reach you?');
    await fill({ 'Full name': 'Sari', 'Mobile Number': '8123456789', Email: 'sari@example.com' });
    await press(page, 'Save');
    await page.setViewportSize({ width: 390, height: 600 });
    await press(page, 'Continue');
    const bag = page.getByRole('button', { name: 'Describe the bag' });
    await page.waitForFunction(
      (card) => card.getBoundingClientRect().top < 150,
      await bag.elementHandle(),
    );

    await bag.click();
    await fill({ 'The bag': 'Red suitcase', 'Worth in Rp': '4500000' });
    await page.getByRole('checkbox', { name: 'Clothes' }).click();
    await press(page, 'Browse');
    await page.getByText('Upload success').nth(2).waitFor();
    await press(page, 'Save');
    await page.getByText('Photos of the bag (3)').waitFor();
    await page.getByRole('checkbox', { name: /^I agree/ }).click();
    await press(page, 'Continue');

    await press(page, 'Sari Wulandari');
    await page.getByRole('radio', { name: 'Bank Nusa' }).click();
    await press(page, 'Save');
    await page.getByText('7120 0455 18').waitFor();
    await press(page, 'Submit Claim');
    await page.getByText('Submission Success').waitFor();
    await page.evaluate(() => window.host.emit('hardwareBackPress'));
    await page.getByRole('tab', { name: 'Claim', selected: true }).waitFor();
  });
});
