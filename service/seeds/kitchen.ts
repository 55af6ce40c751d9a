/**
 * What is cooked in the monster chef's kitchen. A line is a word, its sounds and, after the stroke, the other cans
 * beside them: none of those may be right too, nor spell something bad. There are 18 cans at most.
 */
export const kitchen = {
  'short a': `
    map: m a p / e n b u w d
    jam: j a m / e ch n u w o
    van: v a n / e f m u w h
    hat: h a t / e d n u p f
    bag: b a g / e d u c p o
    cap: c a p / e g b u t d`,

  'short e and short i': `
    net: n e t / i d m a p h
    web: w e b / i v d a m p
    hen: h e n / i m a f u o
    pig: p i g / e d b a c u
    lid: l i d / e b r a p h
    zip: z i p / e b a v d u`,

  'short o and short u': `
    pot: p o t / u d b a e f
    mop: m o p / u n b a w d
    fox: f o x / u v a t z e
    sun: s u n / a z m o sh h
    mug: m u g / a d n o c w
    bus: b u s / a d z o p sh`,

  'sh and ch': `
    shop: sh o p / u ch b a s d
    fish: f i sh / e v ch a t s
    chip: ch i p / e sh b a j d
    lunch: l u n ch / a r m sh o
    brush: b r u sh / a w d ch o
    thin: th i n / e sh m a t u
    thick: th i ck / e sh g a t u`,

  'two consonants side by side': `
    frog: f r o g / u w d v a
    crab: c r a b / e w g d u
    drum: d r u m / a b w n o
    swim: s w i m / e z v n a
    nest: n e s t / i m z a p
    lamp: l a m p / e r n b u
    milk: m i l k / e n r g a`,

  'long a': `
    rain: r ai n / igh w m a l h
    nail: n ai l / igh m r a h oi
    train: t r ai n / igh d w m a
    paint: p ai n t / igh d b m a
    day: d ay / igh b oy p a t ar
    play: p l ay / igh b r oy d h
    tray: t r ay / igh d w oy p l`,

  'the silent e': `
    cake: c a_e k / i_e g a t o_e u_e
    gate: g a_e t / i_e d a c p o_e
    kite: k i_e t / a_e d g i p o_e
    slide: s l i_e d / a_e b z r i
    bone: b o_e n / u_e d m o p h
    stone: s t o_e n / u_e z m o p
    rope: r o_e p / u_e w b o l d
    flute: f l u_e t / o_e d v r u`,

  'ar, or and ir': `
    star: s t ar / er z or p sh a
    farm: f ar m / er v n or w a
    shark: sh ar k / er g or s t a
    fork: f or k / ar v g er t oo
    storm: s t or m / ar z n er p
    bird: b ir d / ar i p air t igh
    girl: g ir l / ar d i c h air`,

  'six sounds': `
    picnic: p i c n i c / e b g m t a u o d f
    popcorn: p o p c or n / a b g m t u d e i l
    napkin: n a p k i n / m b g e u o d t f r
    sunset: s u n s e t / z m a i o d p b f
    insect: i n s e c t / z m a o u g d b p
    cobweb: c o b w e b / g d p v a u i m t`,

  'silent letters': `
    knot: kn o t / k u d ng a p m e f h i ee ar oa oi
    kneel: kn ee l / k r ng ai h m er oa a i o u ar oi igh
    knit: kn i t / k e d ng a p m u f h o ee ar oa oi
    wrap: wr a p / w e b wh u d v o l i ee ar oa oi ai
    wren: wr e n / w i m wh a h v u l o ee ar oa oi ai
    thumb: th u mb / a b sh o p t e n i ng ee ar oa oi ai
    lamb: l a mb / e b r u p h o n i ng ee ar oa oi ai
    crumb: c r u mb / a b w g o p l t e n i ng ee ar`,

  'words that end in -le': `
    saddle: s a dd le / e z b er u sh t r o i ee oo ar oa
    juggle: j u gg le / a ch d er o b r e i ee oo ar oa oi
    needle: n ee d le / b m er ai p h r t oa a i o u oo
    noodle: n oo d le / u b m er oa p h r oi t ow a e i
    marble: m ar b le / er n d or w p a air e i u ee oo oa
    sparkle: s p ar k le / er z g or sh d t a air e i u oa
    bundle: b u n d le / a er o p h r e t i ee oo ar oa`,
};
export type KitchenSet = keyof typeof kitchen;
