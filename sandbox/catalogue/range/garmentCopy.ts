import type { Garment } from '@/sandbox/images/types';

/** For each garment: the opening of its description, then its detail bullets. */
export const GARMENT_COPY: Record<Garment, readonly [string, ...string[]]> = {
  polo: [
    'The shirt we are known for, at ease under a blazer or on its own.',
    'Ribbed collar. Two-button placket.',
    'Ribbed armbands and a tennis tail.',
  ],
  tee: [
    'An everyday essential, washed for a lived-in feel from the first wear.',
    'Ribbed crewneck.',
    'Embroidered emblem at the left chest.',
  ],
  shirt: [
    'A shirt with the soft collar roll that takes decades to get right.',
    'Buttoned placket and barrel cuffs.',
    'Split back yoke with a box pleat.',
  ],
  sweater: [
    'The layer you will reach for from the first cool evening until spring.',
    'Rib-knit collar, cuffs and hem.',
    'Fully fashioned shoulders.',
  ],
  cardigan: [
    'As polished as a jacket and far more comfortable.',
    'V-neck with horn-effect buttons.',
    'Two patch pockets at the waist.',
  ],
  hoodie: [
    'Drawn from the warm-ups of mid-century rowing crews.',
    'Lined drawstring hood.',
    'Kangaroo pocket. Ribbed cuffs and hem.',
  ],
  blazer: [
    'Natural shoulders and a light canvas make this tailoring to live in.',
    'Notch lapels. Two-button front.',
    'Chest welt pocket and two flap pockets.',
  ],
  coat: [
    'A long, clean line that finishes whatever is worn beneath it.',
    'Double-breasted, with a removable belt.',
    'Fully lined. Falls below the knee.',
  ],
  jacket: [
    'A workwear pattern from our archive, cut a little closer.',
    'Point collar. Buttoned front.',
    'Two buttoned chest pockets.',
  ],
  dress: [
    'A fitted bodice and a full skirt that moves as you do.',
    'Removable belt at the natural waist.',
    'On-seam pockets. Falls to mid-calf.',
  ],
  gown: [
    'Cut on the bias to skim the body and pool softly at the floor.',
    'Slender adjustable straps.',
    'Concealed side zip. Fully lined.',
  ],
  skirt: ['Pressed pleats give this skirt its swing.', 'Sits at the natural waist.', 'Concealed side zip.'],
  trousers: [
    'A clean leg and a sharp crease, for weekdays and weekends alike.',
    'Belt loops. Zip fly with a buttoned tab.',
    'Side pockets and two back welt pockets.',
  ],
  jeans: [
    'Five-pocket jeans that only improve with wear.',
    'Zip fly with a shank button.',
    'Copper rivets and contrast stitching.',
  ],
  shorts: ['Made for long days by the water.', 'Belt loops. Zip fly.', 'Turned-up hems.'],
  cap: [
    'Six panels, a curved brim and our emblem in raised stitching.',
    'Embroidered eyelets.',
    'Buckled strap at the back.',
  ],
  loafer: [
    'Hand-sewn on a classic last, and resoleable for years to come.',
    'Leather lining and sole.',
    'Stacked heel.',
  ],
  sneaker: [
    'A court shoe pared back to its essentials.',
    'Waxed cotton laces.',
    'Padded insole and a stitched rubber sole.',
  ],
  tote: [
    'Room for a laptop, a sweater and the rest of the day.',
    'Two top handles with a 9-inch drop.',
    'Zip pocket inside.',
  ],
  satchel: [
    'Its curved flap and polished buckle are borrowed from the tack room.',
    'Adjustable shoulder strap.',
    'Brass hardware. Comes with a dust bag.',
  ],
  scarf: ['Long enough to wrap twice, light enough to forget.', 'Fringed ends.', '72 by 12 inches.'],
  tie: ['Cut, folded and slip-stitched by hand.', '3 inches at its widest.', 'Self keeper loop.'],
  towel: [
    'Hotel weight, and softer with every wash.',
    'Woven dobby border.',
    'Each size is sold separately.',
  ],
  bedding: [
    'The foundation of a well-made bed.',
    'Finished with a deep, piped hem.',
    'Each piece is sold separately.',
  ],
  pillow: [
    'Brings the cloth of our wardrobe to the sofa.',
    'Feather insert included.',
    'Piped edges and a hidden zip.',
  ],
  lamp: [
    'A turned column that casts a warm, even light.',
    'Pleated linen shade.',
    'Dimmer switch. Takes one 60-watt bulb.',
  ],
  rug: [
    'Knotted by hand over several months; no two are quite alike.',
    'Low pile with fringed ends.',
    'A rug pad is recommended.',
  ],
  armchair: [
    'A deep, generous seat modelled on a library original.',
    'Kiln-dried hardwood frame.',
    'Down-wrapped cushion.',
  ],
  sofa: [
    'Low rolled arms and a deep seat, for long evenings and longer books.',
    'Kiln-dried hardwood frame with hand-tied springs.',
    'Reversible down-wrapped cushions.',
    'Turned walnut feet on brass casters.',
  ],
  cutting: [
    'A cutting to see in your own light before you order.',
    'Eight inches square.',
    'Suited to everyday use.',
    'Shades vary a little from lot to lot.',
  ],
  vase: [
    'A quiet shape that is as handsome empty as it is full.',
    'Watertight.',
    'The glaze varies from piece to piece.',
  ],
  giftCard: ['Let them choose.', 'Redeemable online and in our stores.', 'Never expires.'],
  letter: ['Given in your name.', 'Every dollar goes to the cause.'],
  giftBox: ['Our signature navy box, tied with a grosgrain ribbon.', 'Lined with tissue.'],
};
