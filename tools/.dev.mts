import { chromium } from 'playwright-core';
const browser = await chromium.launch({ executablePath: '/usr/bin/chromium' });
const page = await (await browser.newContext({ viewport: { width: 390, height: 844 } })).newPage();
page.on('console', (m) => ['error', 'warning'].includes(m.type()) && console.log(m.type(), m.text().slice(0, 300))); page.on('pageerror', (e) => console.log('pageerror', e));
await page.goto('http://localhost:18081'); await page.getByRole('button', { name: 'Next' }).waitFor({ timeout: 120000 }); console.log('first screen');
for (let i = 0; i < 4; i++) await page.getByRole('button', { name: 'Next' }).click();
await page.getByText("Let's Go!").waitFor({ timeout: 60000 }); console.log('number page'); await browser.close(); process.exit();
