import {ast, defineRule, registerDiagnostic} from '@biomejs/runtime/plugin';

/** The folders of src, from the ground up. The others stand on top, and what lies beside src anybody may use. */
const floors = [['config', 'platform'], ['core'], ['i18n'], ['ui'], ['shell'], ['chat']];

const getFloor = path => {
  const src = path.lastIndexOf('src');
  if (src < 0) return 0;
  const floor = floors.findIndex(folders => folders.includes(path[src + 1]));
  return floor < 0 ? floors.length : floor;
};

const follow = (address, file) => {
  const path = file.slice(0, -1);
  for (const step of address.split('/')) {
    if (step === '..') path.pop();
    else if (step !== '.') path.push(step);
  }
  return path;
};

/** The linter asks about each import. */
export const floorsHold = defineRule({
  query: ast('JS_MODULE_SOURCE'),
  run(source, {filePath}) {
    const address = source.text.slice(1, -1);
    const file = filePath.split('/');
    if (!address.startsWith('.') || getFloor(follow(address, file)) <= getFloor(file)) return;
    registerDiagnostic(source, 'error', 'That stands above. What is needed of it, the caller or src/core/application.ts hands down.');
  },
});
