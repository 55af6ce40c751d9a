/**
 * The word lists of the curriculum: 4 to 30 words each, all of them from the word store, `words.tsv`. There stands the
 * sentence of each.
 */
export const wordLists = {
  'short a': 'cat map hat bag jam van ant clap',
  'short i': 'pin fish six lid wig milk swim',
  'short o': 'dog box hop log pond sock frog',
  'short u': 'sun bus mud cup drum nut jump',
  'first words': 'we is up go me my to in it on',
  'sight words one': 'the was said you they have come some what here',
  'sight words two': 'because people friend could would again every water',
  'short e': 'bed pen nest red ten help tent',
  'long a': 'rain play snail train day paint tray tail stay chain',
  'sh and ch': 'ship shop chat chin shell brush lunch fish chick',
  'ee and ea': 'tree green sleep sheep leaf dream beach seat queen',
  'days of the week': 'Monday Tuesday Wednesday Thursday Friday Saturday Sunday',
  'words with an apostrophe': "don't can't it's we're I'm didn't let's",
  'soft g and c': 'giant page city magic circle orange pencil bridge',
  'igh, ie and y': 'night light bright high pie tie sky fly right',
  'ou and ow': 'cloud house mouse town crown flower sound shout',
  'silent letters': 'knee knock write lamb climb thumb island listen castle',
  'more than one': 'leaves wolves children feet teeth geese mice berries babies',
  'endings with -tion': 'station action question nation invention direction addition collection',
  'sound alike': 'their there hear here knight night peace piece whole hole',
  'plants and animals': 'habitat insect mammal seed root petal feather burrow hatch migrate',
  'big words': 'hippopotamus thermometer constellation extraordinary',
  'prefixes un-, re- and dis-': 'unhappy untie unusual rebuild replay return disagree discover disappear',
  'science words':
    'molecule gravity energy oxygen magnet planet volcano fossil temperature experiment microscope hypothesis',
  'tricky words':
    'necessary separate rhythm conscience embarrass definitely occasion receive weird neighbour',
  'endings with -ous': 'famous dangerous curious enormous nervous delicious courageous mysterious',
  'endings with -able and -ible':
    'comfortable reliable valuable possible horrible flexible invisible sensible',
  'endings with -ance and -ence':
    'distance entrance silence patience difference appearance audience evidence',
  'i before e': 'believe ceiling receipt field shield deceive niece receive',
  'double letters': 'accommodate committee address balloon success possession tomorrow appear',
  'greek roots': 'telescope photograph biology autograph automatic geography microscope thermometer',
  'words from other languages': 'ballet pyjamas yoghurt kayak safari karate piano tsunami',
  'linking words': 'although however therefore meanwhile because unless whereas eventually',
  'words of mathematics': 'fraction triangle diameter average symmetry parallel equation percentage',
  'words for arguing': 'opinion argument conclusion persuade convince reason example evidence',
  'words of geography': 'continent equator peninsula glacier climate harbour latitude desert',
  feelings: 'anxious relieved furious jealous grateful confident delighted exhausted',
  'the great mix':
    'ocean mountain village market lantern blanket whistle biscuit bicycle kitchen ladder basket button candle circus dragon engine forest guitar hammer jungle kettle lemon mirror needle parcel rocket saddle ticket window',
  'long a: ai, ay, a-e': 'rain snail paint wait tray stay away cake gate plane shake brave',
  'words with a tricky spot':
    'ceiling believe rhythm necessary musician queue doubt vegetable separate disappear cautious neighbour',
};

export type WordList = keyof typeof wordLists;
