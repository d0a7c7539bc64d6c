/*
 * Runs both answer shapes through one expectation; toEqual passes over the undefined
 * loyaltyOfferTerms.
 */
import { promotions } from './promotions';

it('reads one promotion and a list of them alike', () => {
  const staff = { id: 'staff', c_employeePromo: true };
  for (const answer of [staff, { data: [staff] }]) {
    expect(promotions(answer)).toEqual([{ id: 'staff', name: '', employeePromo: true }]);
  }
});
