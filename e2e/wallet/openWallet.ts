import type { Page } from '@playwright/test';
import { expect, openPage } from '../journey.ts';

/** Opens a page over the wallet's home page, which tells the service who asks. */
export async function openWallet(page: Page, route?: string, params?: object) {
  await openPage(page, 'Murvex');
  await expect(page.getByText('Aktif', { exact: true })).toBeVisible();
  if (route) await page.evaluate(`navigation.navigate('${route}', ${JSON.stringify(params)})`);
}

/** Of the practice site's wallet service. */
export const walletApi = 'https://wallet.tarvo.example/ppob-service/ppob/share';
