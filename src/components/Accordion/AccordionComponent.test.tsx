/*
 * Renders two sections that start open, then checks what stands in each body and what a press
 * reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AccordionComponent } from './AccordionComponent';

/**
 * The second item has both a text and an element, so a test can tell which of them wins.
 */
const items = [
  { title: 'Care', detailsText: 'Dry clean' },
  { title: 'Origin', detailsText: 'Italy', renderDetailText: <Text>Made in Italy</Text> },
];

describe('AccordionComponent', () => {
  it('prefers a ready element to the text, and reports a toggle with its item', () => {
    const onChange = jest.fn();
    render(<AccordionComponent items={items} state="open" handleChangeAccordionState={onChange} />);
    expect(screen.root).toHaveTextContent('CareDry cleanOriginMade in Italy');

    fireEvent.press(screen.getByRole('button', { name: 'Origin' }));
    // The row was open, so the press closes it and `false` comes with the item.
    expect(onChange.mock.calls).toEqual([[false, items[1]]]);
  });

  it('lets the caller replace every body', () => {
    render(
      <AccordionComponent
        items={items}
        state="open"
        renderContent={({ title }) => <Text>: {title}. </Text>}
      />,
    );
    expect(screen.root).toHaveTextContent('Care: Care. Origin: Origin.');
  });
});
