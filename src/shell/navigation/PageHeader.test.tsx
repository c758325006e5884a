import {render, screen} from '@testing-library/react';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {PageHeader, type PageHeaderProps} from './PageHeader';

test.each<[string, Partial<PageHeaderProps>, string[]]>([
  ['an inner page', {}, ['Settings', 'Back']],
  ['a page without a way back', {leftButtons: null}, ['Settings']],
  ['the report of somebody whose name is not known yet', {secondLine: ''}, ['Settings\n', 'Back']],
])('%s', (_case, props, row) => {
  getAppLanguageStore().setAppLanguage('ENG', false);
  render(<PageHeader title="SETTINGS" {...props} />);
  const parts = [...screen.getAllByRole('heading'), ...screen.queryAllByRole('button')];
  expect(parts.map(part => part.getAttribute('aria-label') ?? part.textContent)).toEqual(row);
});
