/**
 * Holds the pools that random places, names and sentences are drawn from. Most are typed as one
 * block of text and cut at runs of whitespace, so line breaks and indentation can change freely.
 * Trimming comes first, or the line breaks at both ends of a block would add empty words to the
 * pool. Punctuation is not stripped: "tamen," keeps its comma.
 */
const words = (text: string) => text.trim().split(/\s+/);

export const states = words(`
  AL AK AZ AR CA CO CT DE DC FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO MT NE NV NH NJ NM NY NC ND
  OH OK OR PA RI SC SD TN TX UT VT VI VA WA WV WY
`);

/**
 * Written as an array because names such as "New York" contain a space and would be cut in two by
 * the whitespace split.
 */
export const cities = [
  'New York',
  'Los Angeles',
  'Chicago',
  'Houston',
  'Phoenix',
  'Philadelphia',
  'San Antonio',
  'San Diego',
  'Dallas',
  'San Jose',
  'Austin',
  'Jacksonville',
  'Fort Worth',
  'Columbus',
  'Charlotte',
  'San Francisco',
  'Indianapolis',
  'Seattle',
  'Denver',
  'Washington',
  'Boston',
  'El Paso',
  'Nashville',
  'Detroit',
  'Portland',
];

/**
 * First and last names are drawn independently, so these 20 and the 27 below give 540 possible
 * full names.
 */
export const firstNames = words(`
  Alice Ben Carla Daniel Elena Frank Grace Henry Irene James Karen Luis Maria Noah Olivia Peter Rosa Samuel
  Tina Victor
`);

export const lastNames = words(`
  Adams Baker Brooks Carter Chen Clark Davis Diaz Evans Foster Garcia Green Hall Hughes Kim Lewis Lopez
  Miller Nguyen Parker Patel Reed Rivera Scott Turner Walker Young
`);

/** A word that stands here several times is drawn more often. */
export const latinWords = words(`
  ager albus altus amica amor annus aqua arbor arcus argentum astrum aura aurum avis bellus bonus bracchium
  brevis caelum calidus campus candela canis carmen casa castrum celer cena cibus civis clarus collis color
  copia corona corpus cura decus dies domus donum dulcis durus equus fabula facilis fama felix fenestra
  ferrum fides filum finis flamma flos flumen folium fons forma fortis fortuna forum frigus gaudium gemma
  gloria gratia gravis herba hiems hora hortus ignis imago insula iter labor lacus laetus lana lapis latus
  laus lectus levis liber linea linum littera locus longus lumen luna lux magnus manus mare mensa mirus
  modus mollis mons mundus murus natura navis nivis nomen novus nox nubes oculus opus ora ordo ovis pallium
  pannus parvus pax pellis penna pons porta pratum pulcher purus quies ramus ripa rivus rosa sagitta saxum
  sella semper signum silva sol somnus stella tectum tela tempus terra toga tunica umbra unda urbs vallis
  velum ventus verbum vestis via villa vita et in cum ad sed tamen, igitur, etiam, Roma Italia soft warm
  fine et in cum ad sed et in cum ad sed et in cum ad sed et in cum ad sed et in cum ad sed et in cum ad
`);
