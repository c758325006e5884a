import {expect, type Page} from './application';
import {button, openApplication, passSplash} from './steps';
import {tapAgain} from './touches';

/** What two new members read and answer. */
export const people = {
  man: {
    locale: 'en-GB',
    name: 'Bilal77',
    pledge: 'I swear to Allah',
    isNew: 'No',
    register: 'Register',
    gender: 'A man',
    next: 'Continue',
    back: 'Back',
    later: 'Later',
    /** By the field's name: too little, too much, and the answer. */
    numbers: {Age: ['17', '78', '31'], 'Height (Cm)': ['119', '220', '180'], 'Weight (Kg)': ['29', '120', '80']},
    search: 'Start typing',
    country: 'egypt',
    texts: {
      'About me': 'A quiet teacher who loves books, mountains and tea.',
      'My ideal partner': 'Kind, patient and curious, and glad of simple evenings.',
    },
    home: 'Matches',
  },
  woman: {
    locale: 'ar-SA',
    name: 'مريم',
    pledge: 'أقسم بالله',
    isNew: 'لا',
    register: 'إنشاء الحساب',
    gender: 'امرأة',
    next: 'متابعة',
    back: 'رجوع',
    later: 'لاحقاً',
    numbers: {العمر: ['١٧', '٧٨', '٢٧'], 'الطول (سم)': ['١١٩', '٢٢٠', '١٦٥'], 'الوزن (كغ)': ['٢٩', '١٢٠', '٦٠']},
    search: 'ابدئي الكتابة',
    country: 'مصر',
    texts: {
      'نبذة عني': 'ممرضة هادئة تحب البحر والقراءة والعائلة.',
      'شريك حياتي المثالي': 'رجل حنون صادق يحب أهله ويحافظ على صلاته.',
    },
    home: 'الترشيحات',
  },
} as const;
export type Person = (typeof people)['man' | 'woman'];

/** The second heading; the first names the page. */
export const question = (page: Page) => page.getByRole('heading').nth(1);
const next = (page: Page, person: Person) => button(page, person.next).last();

/** From a first start to the press that asks for an account. */
export const askForAccount = async (page: Page, person: Person) => {
  await openApplication(page, person.pledge);
  await button(page, person.pledge).click();
  await button(page, person.isNew).click();
  // As a keyboard puts a suggested word.
  await page.getByRole('textbox').fill(`${person.name} `);
  await button(page, person.register).click();
};

/** To the first question. */
export const register = async (page: Page, person: Person) => {
  await askForAccount(page, person);
  await expect(page.getByRole('progressbar')).toBeVisible();
};

export const goOn = async (page: Page, person: Person) => {
  const asked = (await question(page).textContent()) ?? '';
  await next(page, person).click();
  await expect(question(page)).not.toHaveText(asked);
};

const typeNumber = async (page: Page, person: Person, mistakes: boolean) => {
  for (const [name, [low, high, right]] of Object.entries(person.numbers)) {
    const field = page.getByRole('textbox', {name, exact: true});
    if (!(await field.count())) continue;
    for (const wrong of mistakes ? [low, high] : []) {
      await field.fill(wrong);
      await expect(next(page, person)).toBeDisabled();
    }
    await field.fill(right);
    return true;
  }
  return false;
};

/** With mistakes, whatever can be answered wrongly is at first. */
export const answer = async (page: Page, person: Person, mistakes = false) => {
  if (mistakes) await expect(next(page, person)).toBeDisabled();
  if (await typeNumber(page, person, mistakes)) return;
  const country = page.getByRole('textbox', {name: person.search, exact: true});
  const gender = page.getByRole('radio', {name: person.gender});
  if (await country.count()) {
    if (mistakes) {
      await country.fill('xyzxyz');
      await expect(next(page, person)).toBeDisabled();
      await country.clear();
    }
    await country.fill(person.country);
  } else if (await gender.count()) await gender.click();
  // The last answer: the first one to the question for the place needs a satellite.
  else await page.locator('[aria-pressed]').last().click();
};

export const answerUntil = async (page: Page, person: Person, isReached: () => Promise<boolean>, mistakes = false) => {
  while (!(await isReached())) {
    await answer(page, person, mistakes);
    await goOn(page, person);
  }
};

export const describe = async (page: Page, person: Person, mistakes = false) => {
  for (const [card, text] of Object.entries(person.texts)) {
    await tapAgain(page, page.getByRole('button', {name: card}));
    const field = page.getByRole('textbox');
    await expect(field).toBeFocused();
    if (mistakes) {
      await field.fill(text.slice(0, 24));
      await expect(next(page, person)).toBeDisabled();
    }
    await field.fill(text);
    await next(page, person).click();
    await expect(field).toBeHidden();
  }
};

/** The questionnaire opens where it was left. */
export const restart = async (page: Page, target = page.getByRole('progressbar')) => {
  const asked = (await question(page).textContent()) ?? '';
  await page.reload();
  await passSplash(page, target);
  await expect(question(page)).toHaveText(asked);
};
