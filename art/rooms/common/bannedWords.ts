/** What letters and tiles side by side must never spell to a child, singular and plural. */
export const bannedWords = `
  abo abos anus anuses arse arses arsehole arseholes ass asses asshole assholes bastard bastards bitch bitches
  blowjob blowjobs bollock bollocks boner boners boob boobs boong boongs bugger buggers bullshit chink chinks clit
  clits cocaine cock cocks coon coons crap craps crappy cum cums cunt cunts damn damned dick dicks dickhead dickheads
  dildo dildos dyke dykes erection erections fag fags faggot faggots fuck fucks fucked fucker fuckers fucking gook
  gooks heroin homo homos horny jizz kike kikes lesbo lesbos nazi nazis negro negroes nigga niggas nigger niggers
  nipple nipples nude nudes orgasm orgasms orgy orgies paedo paedos paki pakis pedo pedos penis penises piss pissed
  pisses pissing poof poofs poofter poofters porn porno prick pricks pube pubes pubic pussy pussies rape raped rapes
  rapist rapists retard retards scrotum semen sex sexy shag shags shit shits shite shitty slag slags slut sluts
  spastic spastics spaz sperm spic spics suicide tit tits titty titties tosser tossers tranny trannies turd turds
  twat twats vagina vaginas vulva wank wanks wanker wankers whore whores wog wogs
`;
