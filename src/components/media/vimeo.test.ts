import { extractVimeoData, getPoster } from './vimeo';

const config = { video: { title: 'A "calm" start {1}' }, request: { files: {} } };
const text = JSON.stringify(config);

test.each([
  ['alone in its script', `<p>{</p><script>window.playerConfig = ${text}</script>`, config],
  ['with more behind it', `<script>var config = ${text}; if (!config.request) {alert("}")}</script>`, config],
  ['cut off', `<script>window.playerConfig = ${text.slice(0, -4)}</script>`, undefined],
  ['written as code', '<script>window.playerConfig = {request: steal()}</script>', undefined],
  ['missing', '<p>This video is private</p>', undefined],
])("the player page's configuration, %s", (_, page, expected) => {
  expect(extractVimeoData(page)).toEqual(expected);
});

test.each([
  [295, 166, 'https://i.example/1-d_295x166', 'https://i.example/1-d_1180x664'],
  [640, 360, 'https://i.example/1-d_640x360', 'https://i.example/1-d_640x360'],
])('a poster %d wide', (thumbnail_width, thumbnail_height, thumbnail_url, expected) => {
  expect(getPoster({ thumbnail_url, thumbnail_width, thumbnail_height })).toBe(expected);
});
