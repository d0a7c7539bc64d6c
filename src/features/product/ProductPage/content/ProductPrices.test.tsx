/*
 * Checks the price line for the price types, then the precedence of a chosen variant and the case
 * without a price. Whole lines of text are compared, so a wrong field, label or order shows up.
 */
import { render, screen } from '@testing-library/react-native';
import type { ProductPrice } from '@/commerce/records/product';
import { usd } from '@/testing/records';
import { ProductPrices } from './ProductPrices';

/**
 * Four different amounts, so the text reveals which field each price was taken from.
 */
const prices = { price: usd(69), maxPrice: usd(80), originalPrice: usd(98), originalPriceMax: usd(120) };
const STRUCK = { textDecorationLine: 'line-through' } as const;

describe('ProductPrices', () => {
  // Each row holds a product, the full text expected and whether the regular price is struck
  // through. The prices run together, as in $98.00$69.00, because the gap between them is styling
  // and not a space. The range without a maximum expects one price and no dash.
  it.each<[ProductPrice, string, boolean]>([
    [{ ...prices, priceType: 'basic' }, '$69.00', false],
    [{ ...prices, priceType: 'sale' }, '$98.00$69.00', true],
    [{ ...prices, priceType: 'sale-partial' }, '$98.00Select colors $69.00', false],
    [{ ...prices, priceType: 'range' }, '$69.00 - $80.00', false],
    [{ price: usd(69), priceType: 'range' }, '$69.00', false],
    [{ ...prices, priceType: 'sale-range-partial' }, '$98.00 - $120.00Select items $69.00', false],
    [{ ...prices, priceType: 'sale-range-full' }, '$98.00 - $120.00Select items $69.00', true],
  ])('writes the line that the price type asks for (%#)', (product, line, isStruck) => {
    render(<ProductPrices productData={product} />);

    expect(screen.root).toHaveTextContent(line);
    // Comparing with the string 'Text' finds host elements and not the component around them. The
    // first is the regular price, which comes before any sale price.
    const [regular] = screen.root.findAll((node) => String(node.type) === 'Text');
    if (isStruck) expect(regular).toHaveStyle(STRUCK);
    else expect(regular).not.toHaveStyle(STRUCK);
  });

  it('shows the chosen variant in place of the product, and nothing without any price', () => {
    // The variant is on sale while the product is a range, so the result shows that the variant's
    // price type is used as well as its amounts.
    const variant = { priceType: 'sale', price: usd(50), originalPrice: usd(75) } as const;
    render(<ProductPrices productData={{ ...prices, priceType: 'range' }} selectedVariant={variant} />);
    expect(screen.root).toHaveTextContent('$75.00$50.00');
    expect(screen.getByLabelText('was $75.00')).toHaveTextContent('$75.00');
    expect(screen.getByLabelText('now $50.00')).toHaveTextContent('$50.00');

    render(<ProductPrices productData={{ priceType: 'basic' }} />);
    // Null means that not even an empty row is left behind.
    expect(screen.toJSON()).toBeNull();
  });
});
