const open = () => caches.open('kept files');

const nameOf = (path: string) => `/${path.replace(/\W+/g, '-')}`;

export const keptFiles = {
  async keep(path: string): Promise<void> {
    const cache = await open();
    if (!(await cache.match(nameOf(path)))) await cache.put(nameOf(path), await fetch(path));
  },
  async find(path: string): Promise<string | undefined> {
    const found = await (await open()).match(nameOf(path));
    return found && URL.createObjectURL(await found.blob());
  },
  async dropOthers(paths: string[]): Promise<void> {
    const cache = await open();
    const names = paths.map(nameOf);
    const others = (await cache.keys()).filter(({ url }) => !names.includes(new URL(url).pathname));
    await Promise.all(others.map((request) => cache.delete(request)));
  },
};
