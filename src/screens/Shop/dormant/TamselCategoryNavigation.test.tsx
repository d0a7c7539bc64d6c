/*
 * Tests which tabs are marked as chosen and which categories are handed to the parent as tabs are
 * pressed.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { CategoryRecord } from '@/commerce/records/category';
import { renderWithApp } from '@/testing/renderWithApp';
import { TamselCategoryNavigation } from './TamselCategoryNavigation';

/**
 * Children are built by the same function and then given their parentId, without which the
 * component would not take up a category as chosen.
 */
const department = (id: string, ...children: string[]): CategoryRecord => ({
  id,
  title: id,
  handle: id,
  categories: children.map((child) => ({ ...department(child), parentId: id })),
});

const rootCategories = [department('Men', 'Shirts'), department('Women', 'Dresses', 'Skirts')];

const chosenTabs = () => screen.getAllByRole('tab', { selected: true });
const tab = (name: string) => screen.getByRole('tab', { name });

test('a department chooses its first category, once; a category chooses itself', () => {
  const setCategory = jest.fn();
  renderWithApp(<TamselCategoryNavigation rootCategories={rootCategories} setCategory={setCategory} />);
  expect(chosenTabs()).toEqual([tab('Men'), tab('Shirts')]);

  for (const name of ['Women', 'Skirts', 'Women']) fireEvent.press(tab(name));

  // The last press on Women finds it already chosen, so Skirts stays. The list also shows that the
  // first drawing calls nothing.
  expect(setCategory.mock.calls.map(([{ id }]) => id)).toEqual(['Dresses', 'Skirts']);
  expect(chosenTabs()).toEqual([tab('Women'), tab('Skirts')]);
});
