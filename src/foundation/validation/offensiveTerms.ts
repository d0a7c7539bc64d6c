/**
 * What may not be printed on a gift note. Each is a piece of a pattern, so a star repeats the letter before it.
 * Words that are also names or everyday words are left out.
 */
export const offensiveTerms: readonly string[] = `
  arsehole, ass hole, asshat, asshole, assholes, asswipe, bastard, bastards, b1tch, bitch, bitches, bitching, blow job,
  blowjob, bollocks, bullshit, circle jerk, cocaine, cocksucker, crackhead, crystal meth, cunt, cunts, dickhead,
  dildo, dipshit, douche bag, douchebag, drop dead, dumbass, fag, faggot, faggots, fck, fuu*ck, fucked, fucker,
  fuckers, fuckface, fuckin, fucking, fucks, fuckwit, fuk, gang bang, gangbang, go to hell, goddamn, hand job,
  handjob, heil hitler, heroin, horseshit, i will kill you, jack off, jackass, jerk off, jizz, kike,
  kill yourself, mother fucker, motherfucker, motherfucking, nazi, nazis, nigga, nigger, niggers, paedophile,
  pedophile, piss off, porn, porno, pussy, rape, rapist, retard, retarded, screw you, shii*t, sh1t, shite,
  shithead, shithole, shits, shitty, skank, slut, sluts, spic, stfu, tits, titties, tranny, twat, wank, wanker,
  wetback, white power, whore, whores
`
  .split(',')
  .map((term) => term.trim());
