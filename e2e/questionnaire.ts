import {expect, type Page} from './application';
import {button, openApplication} from './steps';

/** What one new member reads and answers. */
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
    fields: {Age: '31', 'Height (Cm)': '180', 'Weight (Kg)': '80', 'Start typing': 'egypt'},
    cards: ['About me', 'My ideal partner'],
    feed: 'Matches',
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
    fields: {العمر: '٢٧', 'الطول (سم)': '165', 'الوزن (كغ)': '٦٠', 'ابدئي الكتابة': 'مصر'},
    cards: ['نبذة عني', 'شريك حياتي المثالي'],
    feed: 'الترشيحات',
  },
};
export type Person = (typeof people)['man' | 'woman'];

/** From a first start to the first question. */
export const register = async (page: Page, person: Person) => {
  await openApplication(page, person.pledge);
  await button(page, person.pledge).click();
  await button(page, person.isNew).click();
  await page.getByRole('textbox').fill(person.name);
  await button(page, person.register).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
};
