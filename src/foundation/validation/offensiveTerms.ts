/*
 * Builds, once at load, the list that messageFilters joins into one case-insensitive pattern. The
 * library's English terms are narrowed to plain ones and lose the everyday terms; then this
 * module's own additions follow, and duplicates go. The everyday set filters the library's terms
 * alone, so a term that is also among the additions stays in. It compares whole terms: exempting
 * "butt" leaves "butt face" in the list. Nothing is escaped on the way to the pattern, so an
 * addition must be a valid piece of a regular expression.
 */
import { uniq } from 'es-toolkit/array/uniq';
import listedTerms from 'naughty-words/en.json';

/**
 * Trimming removes line breaks around a term but not inside one, so each line that is followed by
 * another needs its closing comma, or two terms merge into one. A doubled or final comma gives an
 * empty term; among the additions that would be an empty alternative, with which the joined
 * pattern matches even an empty text.
 */
const termsOf = (text: string) => text.split(',').map((term) => term.trim());

/** Terms of the list that a gift note may well hold: names, titles, kisses and pieces of harmless sentences. */
const EVERYDAY_TERMS = new Set(
  termsOf(`
    baby juice, bareback, barenaked, beaver cleaver, big black, butt, coon, coons, dick, dingleberries, dingleberry,
    domination, escort, eunuch, fingering, girl on, hard core, hardcore, hooker, how to kill, how to murder, huge fat,
    jelly donut, kinky, lemon party, lolita, lovemaking, make me come, mr hands, nude, octopussy, panties, panty,
    pegging, playboy, pleasure chest, poof, santorum, scat, sexy, shrimping, skeet, snatch, snowballing, spunk,
    strap on, suck, sucks, swinger, tainted love, taste my, threesome, tied up, tight white, tit, tongue in a, tushy,
    twinkie, undressing, violet wand, wrapping men, xxx
  `),
);

/** Insults, threats and other spellings. Each is a piece of a pattern, so a star repeats the letter before it. */
const MORE_TERMS = termsOf(`
  asshat, assholes, asswipe, b1tch, bastards, bitching, circle jerk, cocaine, cocksucker, crackhead, crystal meth,
  cunts, dickhead, dipshit, douchebag, dumbass, faggots, fck, fuu*ck, fucked, fucker, fuckers, fuckface, fucks,
  fuckwit, fuk, goddamn, heroin, horseshit, jackass, motherfucking, nazi, nazis, niggers, porno, retard, retarded,
  shii*t, sh1t, shite, shithead, shithole, shits, skank, sluts, stfu, wanker, whores,

  ass clown, ass hat, ass hole, ass holes, ass kisser, ass wipe, bat shit crazy, bitch ass, bull shit, butt face,
  butt fuck, butt hole, butt head, clit licker, cluster fuck, cock block, cock head, cock sucker, cock sucking,
  cum dumpster, cum shot, cunt face, dick face, dick head, dip shit, douche bag, dumb ass, dumb bitch, dumb fuck,
  fat ass, fat bitch, fat cow, fat fuck, fat pig, fat slob, finger fuck, fist fuck, fuck face, fuck head, fuck it,
  fuck me, fuck off, fuck that, fuck them, fuck this, fuck up, fuck wit, fuck you, fucked up, fucking hell,
  go fuck yourself, go screw yourself, holy crap, holy fuck, holy shit, horse shit, jack ass, jack shit, jerk face,
  lazy ass, lick my ass, lick my balls, mind fuck, mother fucker, mother fuckers, mother fucking, piss off,
  pissed off, screw off, screw you, shit bag, shit face, shit faced, shit for brains, shit head, shit hole, shit show,
  shut the fuck up, shut your face, shut your mouth, smart ass, son of a bitch, sons of bitches, stupid ass,
  stupid bitch, stupid cow, suck a dick, suck it bitch, suck my balls, suck my cock, suck my dick, tit fuck,
  ugly ass, ugly bitch, ugly cow, what the fuck, worthless bitch,

  bite me bitch, burn in hell, drop dead, eat shit, eat shit and die, go die, go hang yourself, go kill yourself,
  go to hell, hang yourself, hope you choke, hope you die, i hate you, i hate your guts, i will hurt you,
  i will kill you, i will murder you, i will rape you, i will shoot you, i will stab you, kill yourself, kiss my ass,
  kys bitch, nobody loves you, rot in hell, slit your throat, slit your wrists, watch your back bitch,
  you are worthless, you deserve to die, you should die,

  ching chong, death to jews, gas the jews, heil hitler, sieg heil, white trash
`);

/**
 * Admits library terms of at least three characters, made of lower-case letters, digits and
 * spaces. None of these has a special meaning in a pattern, so the terms can be joined as they
 * are. A term with a hyphen, an accent or a capital is left out and has to be added by hand if it
 * is wanted.
 */
const isSearchable = (term: string) => /^[a-z0-9 ]{3,}$/.test(term);

/** What may not be printed on a gift note. */
export const offensiveTerms: readonly string[] = uniq([
  ...listedTerms.filter((term) => isSearchable(term) && !EVERYDAY_TERMS.has(term)),
  ...MORE_TERMS,
]);
