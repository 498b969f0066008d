import { expect, test } from './test.ts';

test('pictures and documents come as they were chosen, large pictures smaller', async ({ page }) => {
  await page.goto('/?gallery=pickers');
  const pick = async (offer: string, from: string, files: string[]) => {
    await page.getByRole('button', { name: offer }).click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: from }).click();
    await (await chooser).setFiles(files);
  };
  await pick('Several', 'Photo Gallery', [
    'src/assets/brand/welcome-bg.png',
    'sandbox/files/people/maya.jpg',
  ]);
  await expect(page.getByText('welcome-bg.png image/png 462')).toBeVisible();
  await expect(page.getByText('maya.jpg image/jpeg 400')).toBeVisible();
  await pick('One picture', 'Camera', ['sandbox/files/people/arjun.jpg']);
  await expect(page.getByText('arjun.jpg image/jpeg')).toBeVisible();
  await expect(page.getByText('maya.jpg')).toBeHidden();
  await pick('Documents', 'File Manager', ['src/assets/fonts/Montserrat-OFL.txt']);
  await expect(page.getByText('Montserrat-OFL.txt text/plain')).toBeVisible();
});
