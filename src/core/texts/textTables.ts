/** Texts by their names, in sections. */
export interface TextTable {
  [name: string]: string | TextTable;
}

/** One table a language. A table is read only when a text is looked up in it, so a start reads two at most. */
export const textTables: Record<string, TextTable | undefined> = {
  get en() {
    return require('../../../locales/en.json');
  },
  get ru() {
    return require('../../../locales/ru.json');
  },
  get uk() {
    return require('../../../locales/uk.json');
  },
  get es() {
    return require('../../../locales/es.json');
  },
  get az() {
    return require('../../../locales/az.json');
  },
  get fr() {
    return require('../../../locales/fr.json');
  },
  get hu() {
    return require('../../../locales/hu.json');
  },
  get 'pt-BR'() {
    return require('../../../locales/pt-BR.json');
  },
  get tr() {
    return require('../../../locales/tr.json');
  },
  get pl() {
    return require('../../../locales/pl.json');
  },
  get kk() {
    return require('../../../locales/kk.json');
  },
  get de() {
    return require('../../../locales/de.json');
  },
  get it() {
    return require('../../../locales/it.json');
  },
};

/** On a phone every table is at hand, so the start goes on at once. */
export const withTextTables = (start: () => void) => start();
