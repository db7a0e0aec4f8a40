const open = () => caches.open('kept files');

export const keptFiles = {
  async keep(path: string): Promise<string> {
    const name = `/${crypto.randomUUID()}`;
    await (await open()).put(name, await fetch(path));
    return name;
  },
  async find(name: string): Promise<string | undefined> {
    const found = await (await open()).match(name);
    return found && URL.createObjectURL(await found.blob());
  },
  async dropOthers(names: string[]): Promise<void> {
    const cache = await open();
    const others = (await cache.keys()).filter(({ url }) => !names.includes(new URL(url).pathname));
    await Promise.all(others.map((request) => cache.delete(request)));
  },
};
