import { extensionOf } from './extension';

test.each([
  ['https://files.example/a.b/quote.jpg', 'jpeg'],
  ['https://files.example/quote.png?size=2/../x.exe', 'png'],
  ['https://files.example/v1.2/quote', 'jpeg'],
  ['https://files.example/quote.web/p', 'jpeg'],
  ['https://files.example/quote.gif%2Fb', 'gif'],
])('%s ends in %s', (address, extension) => expect(extensionOf(address)).toBe(extension));
