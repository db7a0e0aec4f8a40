import { exportBundle, installPackages } from './tools.mjs';

installPackages();

const platforms = ['web', 'android', 'ios'];
const results = await Promise.all(platforms.map(exportBundle));

results.forEach(({ isOk, output }, index) => {
  const folder = `dist/${platforms[index]}`;
  console.log(isOk ? `Built ${folder}` : `${output}\nCould not build ${folder}`);
});
process.exitCode = results.every(({ isOk }) => isOk) ? 0 : 1;
