/**
 * The levels of the game in which Vaverizas hold up the spelling of a sound. `right` lists all that are right for it,
 * the one to show and deal first, so that none of them is ever a trap. One more wrong card is shown mirrored: it must
 * look wrong then, which a mirrored "i" does not.
 */
type WhackLevel = { sound: string; right: string[]; wrong: string[]; mirrored: string };

export const whack = {
  'b, d, p and g': [
    { sound: 'b', right: ['b'], wrong: ['d', 'p', 'h'], mirrored: 'b' },
    { sound: 'd', right: ['d'], wrong: ['b', 'p', 'g'], mirrored: 'd' },
    { sound: 'p', right: ['p'], wrong: ['q', 'b', 'd'], mirrored: 'p' },
    { sound: 'g', right: ['g'], wrong: ['q', 'p', 'd'], mirrored: 'g' },
  ],
  'short vowels': [
    { sound: 'a', right: ['a'], wrong: ['e', 'o', 'u'], mirrored: 'a' },
    { sound: 'e', right: ['e'], wrong: ['a', 'i', 'o'], mirrored: 'e' },
    { sound: 'i', right: ['i'], wrong: ['e', 'a', 'l'], mirrored: 'a' },
    { sound: 'o', right: ['o'], wrong: ['a', 'u', 'e'], mirrored: 'a' },
    { sound: 'u', right: ['u'], wrong: ['a', 'o', 'n'], mirrored: 'e' },
  ],
  'letters that look alike': [
    { sound: 'm', right: ['m'], wrong: ['n', 'w', 'u'], mirrored: 'h' },
    { sound: 'n', right: ['n'], wrong: ['m', 'u', 'h'], mirrored: 'r' },
    { sound: 'w', right: ['w'], wrong: ['v', 'm', 'y'], mirrored: 'h' },
    { sound: 'r', right: ['r'], wrong: ['n', 'v', 't'], mirrored: 'r' },
    { sound: 'f', right: ['f'], wrong: ['t', 'l', 'j'], mirrored: 'f' },
  ],
  'sh and ch': [
    { sound: 'sh', right: ['sh'], wrong: ['ch', 's', 'h'], mirrored: 'sh' },
    { sound: 'ch', right: ['ch'], wrong: ['sh', 'c', 'j'], mirrored: 'ch' },
    { sound: 'th', right: ['th'], wrong: ['t', 'h', 'sh'], mirrored: 'th' },
    { sound: 'ng', right: ['ng'], wrong: ['n', 'g', 'nk', 'm'], mirrored: 'ng' },
  ],
  'c, k, ck, qu and x': [
    { sound: 'c', right: ['c', 'k', 'ck'], wrong: ['g', 't', 's'], mirrored: 'c' },
    { sound: 'k', right: ['k', 'c', 'ck'], wrong: ['t', 'h', 'g'], mirrored: 'k' },
    { sound: 'ck', right: ['ck', 'k', 'c'], wrong: ['x', 'g', 't'], mirrored: 'ck' },
    { sound: 'qu', right: ['qu'], wrong: ['k', 'g', 'w', 'c'], mirrored: 'qu' },
    { sound: 'x', right: ['x'], wrong: ['s', 'ck', 'z', 'k'], mirrored: 'k' },
  ],
  'first long vowels': [
    { sound: 'ai', right: ['ai', 'ay', 'a_e'], wrong: ['ar', 'oi', 'igh'], mirrored: 'ai' },
    { sound: 'ee', right: ['ee', 'ea'], wrong: ['er', 'oo', 'ai'], mirrored: 'ee' },
    { sound: 'igh', right: ['igh', 'ie', 'i_e'], wrong: ['ng', 'ee', 'oi'], mirrored: 'igh' },
    { sound: 'oa', right: ['oa', 'o_e', 'ow'], wrong: ['oo', 'oi', 'ai'], mirrored: 'oa' },
    { sound: 'oo', right: ['oo', 'ew', 'ue', 'u_e'], wrong: ['oa', 'or', 'oi'], mirrored: 'oa' },
  ],
  'long a and long e': [
    { sound: 'ai', right: ['ai', 'ay', 'a_e'], wrong: ['ar', 'oi', 'igh', 'air'], mirrored: 'ai' },
    { sound: 'ay', right: ['ay', 'ai', 'a_e'], wrong: ['oy', 'aw', 'igh', 'ar'], mirrored: 'ay' },
    { sound: 'a_e', right: ['a_e', 'ai', 'ay'], wrong: ['i_e', 'o_e', 'u_e', 'ar'], mirrored: 'a_e' },
    { sound: 'ee', right: ['ee', 'ea'], wrong: ['er', 'oo', 'ai', 'ay'], mirrored: 'ee' },
    { sound: 'ea', right: ['ea', 'ee'], wrong: ['ai', 'oa', 'ar', 'er'], mirrored: 'ea' },
  ],
  'long i and long o': [
    { sound: 'igh', right: ['igh', 'ie', 'i_e'], wrong: ['ng', 'ee', 'ai', 'oi'], mirrored: 'igh' },
    { sound: 'ie', right: ['ie', 'igh', 'i_e'], wrong: ['ue', 'ai', 'ee', 'oi'], mirrored: 'ie' },
    { sound: 'i_e', right: ['i_e', 'igh', 'ie'], wrong: ['a_e', 'o_e', 'u_e', 'ai'], mirrored: 'i_e' },
    { sound: 'oa', right: ['oa', 'ow', 'o_e'], wrong: ['oo', 'oi', 'ar', 'ai'], mirrored: 'oa' },
    { sound: 'o_e', right: ['o_e', 'oa', 'ow'], wrong: ['i_e', 'a_e', 'u_e', 'or'], mirrored: 'o_e' },
    { sound: 'ow-snow', right: ['ow', 'oa', 'o_e'], wrong: ['aw', 'ew', 'oo', 'oy'], mirrored: 'ow' },
  ],
  'oo, ew, ue and u_e': [
    { sound: 'oo', right: ['oo', 'ew', 'ue', 'u_e'], wrong: ['oa', 'or', 'oi', 'ow'], mirrored: 'oa' },
    { sound: 'ew', right: ['ew', 'oo', 'ue', 'u_e'], wrong: ['ow', 'aw', 'er', 'oi'], mirrored: 'ew' },
    { sound: 'ue', right: ['ue', 'oo', 'ew', 'u_e'], wrong: ['ur', 'ie', 'oi', 'ee'], mirrored: 'ue' },
    { sound: 'u_e', right: ['u_e', 'oo', 'ew', 'ue'], wrong: ['a_e', 'i_e', 'ur', 'or'], mirrored: 'u_e' },
  ],
  'vowels with r': [
    { sound: 'ar', right: ['ar'], wrong: ['or', 'er', 'air', 'ai'], mirrored: 'ar' },
    { sound: 'or', right: ['or'], wrong: ['ar', 'er', 'oa', 'oo'], mirrored: 'or' },
    { sound: 'er', right: ['er', 'ir', 'ur'], wrong: ['ar', 'air', 'ee', 'ai'], mirrored: 'er' },
    { sound: 'ir', right: ['ir', 'er', 'ur'], wrong: ['ar', 'air', 'igh', 'ai'], mirrored: 'ir' },
    { sound: 'ur', right: ['ur', 'er', 'ir'], wrong: ['ar', 'oo', 'air', 'ue'], mirrored: 'ur' },
    { sound: 'air', right: ['air'], wrong: ['ar', 'ir', 'er', 'ai'], mirrored: 'air' },
  ],
  'ow, ou, oi, oy and aw': [
    { sound: 'ow', right: ['ow', 'ou'], wrong: ['aw', 'oa', 'ew', 'oo'], mirrored: 'ow' },
    { sound: 'ou', right: ['ou', 'ow'], wrong: ['oo', 'oa', 'oi', 'or'], mirrored: 'ou' },
    { sound: 'oi', right: ['oi', 'oy'], wrong: ['ou', 'ai', 'oa', 'or'], mirrored: 'oi' },
    { sound: 'oy', right: ['oy', 'oi'], wrong: ['ow', 'ay', 'ew', 'oo'], mirrored: 'oy' },
    { sound: 'aw', right: ['aw'], wrong: ['ow', 'ew', 'ay', 'oa'], mirrored: 'aw' },
  ],
  'silent letters': [
    { sound: 'kn', right: ['kn', 'n'], wrong: ['k', 'ng', 'nk', 'm'], mirrored: 'kn' },
    { sound: 'wr', right: ['wr', 'r'], wrong: ['w', 'wh', 'v', 'er'], mirrored: 'wr' },
    { sound: 'mb', right: ['mb', 'm'], wrong: ['b', 'n', 'p', 'nk'], mirrored: 'mb' },
    { sound: 'wh', right: ['wh', 'w'], wrong: ['h', 'v', 'wr', 'r'], mirrored: 'wh' },
    { sound: 'tch', right: ['tch', 'ch'], wrong: ['sh', 't', 'dge', 'ck'], mirrored: 'tch' },
    { sound: 'dge', right: ['dge', 'j'], wrong: ['tch', 'd', 'ch', 'ck'], mirrored: 'dge' },
  ],
} satisfies Record<string, WhackLevel[]>;

export type WhackSet = keyof typeof whack;
