/**
 * The browser build makes a file for each set of screens that share something: with 140 screens, hundreds of tiny
 * ones. This joins what is shared into few: what needs the same large packages travels together, a feature's parts by
 * themselves. Nothing large is loaded for a screen that does not need it.
 *
 * It works on the bundler's graph, before it is cut into files: modules that belong together point at one another.
 */
const largeFrom = 20_000; // characters of a package's code

module.exports = function joinSharedFiles(entryPath, { dependencies: modules }) {
  const needs = new Map(); // what a module imports at once; screens are imported later
  const screens = new Set();
  for (const module of modules.values()) {
    const found = [...module.dependencies.values()].filter(one => one.absolutePath);
    const isLater = one => one.data.data.asyncType;
    needs.set(
      module.path,
      found.filter(one => !isLater(one)).map(one => one.absolutePath),
    );
    for (const one of found.filter(isLater)) screens.add(one.absolutePath);
  }

  const atStart = reach([entryPath], needs);
  const usedBy = new Map();
  for (const screen of screens)
    for (const path of reach([screen], needs)) usedBy.set(path, (usedBy.get(path) ?? 0) + 1);
  const shared = [...usedBy].filter(([path, count]) => count > 1 && !atStart.has(path)).map(([path]) => path);

  // Which large packages each module needs, itself included
  const packages = Map.groupBy(shared.filter(packageOf), packageOf);
  const users = turned(needs);
  const kinds = new Map(shared.map(path => [path, /src\/screensV2\/\w+/.exec(path)?.[0] ?? '']));
  for (const [name, paths] of packages) {
    const size = paths.reduce((sum, path) => sum + sizeOf(modules.get(path)), 0);
    if (size < largeFrom) continue;
    for (const path of reach(paths, users))
      if (kinds.has(path)) kinds.set(path, `${kinds.get(path)} ${name}`);
  }

  for (const group of Map.groupBy(
    shared.toSorted((a, b) => (a < b ? -1 : 1)),
    path => kinds.get(path),
  ).values())
    for (const [i, path] of group.entries()) pointAt(modules.get(path), group[(i + 1) % group.length]);
};

function reach(from, edges) {
  const seen = new Set(from);
  for (const path of seen) for (const next of edges.get(path) ?? []) seen.add(next);
  return seen;
}

function turned(edges) {
  const back = new Map();
  for (const [from, all] of edges) for (const to of all) back.set(to, [...(back.get(to) ?? []), from]);
  return back;
}

const packageOf = path => /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(path)?.[1];
const sizeOf = module => module.output.reduce((sum, part) => sum + (part.data.code?.length ?? 0), 0);

function pointAt(module, path) {
  module.dependencies.set(`beside ${path}`, {
    absolutePath: path,
    data: { name: path, data: { key: `beside ${path}`, asyncType: null, isESMImport: false, locs: [] } },
  });
}
