/**
 * What the avatar shop sells. Textures are file stems under avatar/textures/, drawn light and tinted by the game:
 * torso pieces bring the shirt and its sleeves, feet the left and the right shoe.
 */
export const SLOTS = ['face', 'head', 'torso', 'legs', 'feet', 'back'] as const;
type Slot = (typeof SLOTS)[number];

export type Garment = {
  id: string;
  name: string;
  description: string;
  slot: Slot;
  textures: string[];
  tint: string[];
  gemPrice: number;
  /** The price for students who pay in tiles: words spelt with common tiles. */
  tilePrice: string;
};

const garment = (
  id: string,
  slot: Slot,
  [name, description]: [string, string],
  [gemPrice, tilePrice]: [number, string],
  textures: string[],
  colour: string,
): Garment => ({
  id,
  slot,
  name,
  description,
  gemPrice,
  tilePrice,
  textures,
  tint: textures.map(() => colour),
});

const tee = ['tee_torso', 'tee_sleeves'];
const hoodie = ['jumper_torso', 'jumper_sleeves'];
const trainers = ['trainers_left', 'trainers_right'];
const OWN_COLOURS = '0xffffff';

const face = (id: string, called: [string, string], price: [number, string], texture: string) =>
  garment(id, 'face', called, price, [texture], OWN_COLOURS);

/** The textures of an outfit's pieces, by what follows the outfit's name. */
const PIECES = {
  head: ['head'],
  torso: ['torso', 'sleeves'],
  legs: ['legs'],
  feet: ['left', 'right'],
  back: ['back'],
} as const;

type Piece = [name: string, description: string, gemPrice: number, tilePrice: string];

/** A whole set from hat to shoes; its pieces are sold one by one and go with everything. */
const outfit = (name: string, pieces: Record<keyof typeof PIECES, Piece>): Garment[] =>
  (Object.keys(PIECES) as (keyof typeof PIECES)[]).map((slot) => {
    const [called, description, ...price] = pieces[slot];
    const textures = PIECES[slot].map((each) => `${name}_${each}`);
    return garment(`${name}-${slot}`, slot, [called, description], price, textures, OWN_COLOURS);
  });

/** An outfit whose pieces all cost the same. */
const uniform = (title: string, name: string, head: string, back: string, gems: number) => {
  const piece = (called: string): Piece => [called, `Belongs to the ${title} outfit.`, gems, name];
  return outfit(name, {
    head: piece(head),
    torso: piece(`${title} Top`),
    legs: piece(`${title} Trousers`),
    feet: piece(`${title} Shoes`),
    back: piece(back),
  });
};

export const wardrobe: Garment[] = [
  face('face-calm', ['Calm Face', 'For every day.'], [0, ''], 'male_face'),
  face('face-lashes', ['Long Lashes', 'Blink, blink.'], [0, ''], 'female_face'),
  face('face-happy', ['Happy Face', 'Today is a good day.'], [0, ''], 'face_happy'),
  face('face-freckles', ['Freckles', 'Kissed by the sun.'], [3, 'sun'], 'face_freckles'),
  face('face-cheeky', ['Cheeky Face', 'You are up to something.'], [4, 'fun'], 'face_cheeky'),
  face('face-wink', ['Wink', 'It stays between us.'], [4, 'wink'], 'face_wink'),
  face('face-dreamy', ['Dreamy Face', 'Somewhere else just now.'], [5, 'dream'], 'face_dreamy'),
  face('face-tooth', ['Wobbly Tooth', 'Gone! The next one is on its way.'], [6, 'tooth'], 'face_tooth'),
  face('face-amazed', ['Amazed Face', 'Is that really how it is spelt?'], [6, 'wow'], 'face_amazed'),
  face('face-glasses', ['Round Glasses', 'Find even the smallest comma.'], [8, 'look'], 'face_glasses'),
  face('face-moustache', ['Moustache', 'Very distinguished.'], [9, 'lip'], 'face_moustache'),
  face(
    'face-whiskers',
    ['Cat Whiskers', "Painted on, but don't tell the cat."],
    [10, 'cat'],
    'face_whiskers',
  ),
  face('face-rainbow', ['Rainbow Cheeks', 'For fairs and rainy Mondays.'], [12, 'cheek'], 'face_rainbow'),
  face('face-beard', ['Cotton Beard', 'Adds a hundred years of wisdom.'], [15, 'beard'], 'face_beard'),
  garment('cap-coral', 'head', ['Coral Cap', 'Keeps the sun off your sprout.'], [0, ''], ['cap'], '0xf0838a'),
  garment(
    'beanie-blue',
    'head',
    ['Bobble Hat', 'Knitted on a rainy day.'],
    [8, 'hat'],
    ['woolly'],
    '0x0c9ce5',
  ),
  garment(
    'crown',
    'head',
    ['Paper Crown', 'For the ruler of every spelling.'],
    [5, 'king'],
    ['papercrown'],
    OWN_COLOURS,
  ),
  garment('tee-plain', 'torso', ['Plain Tee', 'Goes with everything.'], [0, ''], tee, '0xefefef'),
  garment('tee-stripe', 'torso', ['Leaf Tee', 'Soft as moss.'], [6, 'top'], tee, '0x4cb963'),
  garment(
    'hoodie-gold',
    'torso',
    ['Golden Hoodie', 'Warm, with deep pockets.'],
    [18, 'warm'],
    hoodie,
    '0xffc93c',
  ),
  garment('jeans', 'legs', ['Denims', 'Ready for any adventure.'], [5, 'leg'], ['trousers'], '0x3d5a96'),
  garment(
    'trousers-plum',
    'legs',
    ['Plum Trousers', 'A little bit fancy.'],
    [12, 'plum'],
    ['trousers'],
    '0x9966cc',
  ),
  garment('shorts-sand', 'legs', ['Sand Shorts', 'Made for the beach.'], [3, 'hot'], ['shorts'], '0xe3c48d'),
  garment('skirt-coral', 'legs', ['Coral Skirt', 'Made for twirling.'], [4, 'spin'], ['skirt'], '0xf0838a'),
  garment('boots', 'feet', ['Puddle Boots', 'Splash as much as you like.'], [9, 'wet'], trainers, '0xf68016'),
  garment(
    'sneakers',
    'feet',
    ['Quick Shoes', 'For running to the next word.'],
    [7, 'run'],
    trainers,
    '0xffffff',
  ),
  garment('satchel', 'back', ['Sky Satchel', 'Light as a feather.'], [6, 'sky'], ['schoolbag'], '0x7fcfe9'),
  garment(
    'backpack',
    'back',
    ['Book Bag', 'Holds twenty books and one sandwich.'],
    [15, 'bag'],
    ['schoolbag'],
    '0xa9714b',
  ),
  ...uniform('Explorer', 'explorer', 'Explorer Hat', 'Rucksack', 10),
  ...uniform('Sports', 'sport', 'Headband', 'Sports Bag', 10),
  ...uniform('Spelling Bee', 'bee', 'Feelers', 'Wings', 14),
  ...uniform('Pirate', 'pirate', 'Pirate Hat', 'Pirate Cape', 16),
  ...uniform('Astronaut', 'astronaut', 'Space Helmet', 'Jet Pack', 20),
  ...uniform('Word Wizard', 'wizard', 'Wizard Hat', 'Star Cape', 22),
  ...uniform('Royal', 'royal', 'Royal Crown', 'Royal Cloak', 28),
  ...outfit('rain', {
    head: ['Umbrella Hat', 'Both hands stay free for splashing.', 14, 'rain'],
    torso: ['Yellow Raincoat', 'Drops run off it and giggle.', 8, 'wet'],
    legs: ['Puddle Trousers', 'Sit down wherever you like.', 6, 'mud'],
    feet: ['Frog Boots', 'They know every puddle in town.', 9, 'frog'],
    back: ['Pocket Cloud', 'It rains only where you want it to.', 24, 'cloud'],
  }),
  ...outfit('gardener', {
    head: ['Flower-pot Hat', 'Water it now and then.', 12, 'plant'],
    torso: ['Dungaree Top', 'There are seeds in the pocket.', 7, 'seed'],
    legs: ['Dungarees', 'Patched at both knees.', 5, 'dig'],
    feet: ['Ladybird Shoes', 'One dot for every lucky day.', 8, 'bug'],
    back: ['Carrot Basket', 'You will have rabbits for friends.', 16, 'carrot'],
  }),
  ...outfit('baker', {
    head: ["Baker's Hat", 'The higher the hat, the lighter the cake.', 11, 'cake'],
    torso: ["Baker's Jacket", 'Smells of cinnamon.', 8, 'bake'],
    legs: ['Checked Trousers', 'Flour does not show on them.', 6, 'flour'],
    feet: ['Bread Rolls', 'Fresh from the oven, and warm inside.', 9, 'bun'],
    back: ['Giant Pretzel', 'Saves you from hunger for a week.', 20, 'pretzel'],
  }),
  ...outfit('football', {
    head: ['Ball Hat', 'Good for headers.', 10, 'ball'],
    torso: ['Team Shirt', 'Number 26, one for every letter.', 8, 'team'],
    legs: ['Team Shorts', 'Made for long runs.', 5, 'run'],
    feet: ['Goal Boots', 'The left one shoots, the right one too.', 9, 'goal'],
    back: ["Winner's Cup", 'Won by reading, polished every day.', 45, 'champion'],
  }),
  ...outfit('sleepover', {
    head: ['Nightcap', 'Keeps your dreams in.', 9, 'nap'],
    torso: ['Moon Pyjamas', 'For reading under the blanket.', 7, 'moon'],
    legs: ['Pyjama Trousers', 'Nobody has to know that it is noon.', 5, 'bed'],
    feet: ['Bunny Slippers', 'They hop when you do.', 12, 'bunny'],
    back: ['Cosy Pillow', 'One never knows when a story gets long.', 13, 'sleep'],
  }),
  ...outfit('winter', {
    head: ['Ear Muffs', 'Soft, warm and round.', 9, 'snow'],
    torso: ['Fir-tree Jumper', 'Knitted by a very patient aunt.', 12, 'wool'],
    legs: ['Snowflake Trousers', 'For slides and snow angels.', 7, 'ice'],
    feet: ['Fur Boots', 'Toes like them best.', 10, 'warm'],
    back: ['Gingerbread Heart', "Don't nibble, it's for wearing.", 18, 'ginger'],
  }),
  ...outfit('librarian', {
    head: ['Tower of Books', 'Walk slowly and read on.', 18, 'books'],
    torso: ["Reader's Jumper", 'With a bow tie for special chapters.', 10, 'read'],
    legs: ['Tweed Trousers', 'They rustle like pages.', 8, 'page'],
    feet: ['Whisper Slippers', 'Not a sound between the shelves.', 9, 'hush'],
    back: ['Book Wings', 'A good story carries you away.', 32, 'stories'],
  }),
  ...outfit('painter', {
    head: ['Beret', 'The brush is always at hand.', 12, 'art'],
    torso: ["Painter's Smock", 'Every spot was once a picture.', 9, 'paint'],
    legs: ['Rainbow Skirt', 'Spin, and all the colours mix.', 11, 'rainbow'],
    feet: ['Blue-drip Shoes', 'That pot was not quite shut.', 8, 'drip'],
    back: ['Giant Palette', 'Six paints for a whole wall.', 19, 'colour'],
  }),
  ...outfit('drummer', {
    head: ['Parade Hat', 'You can see it round the corner.', 16, 'march'],
    torso: ['Parade Jacket', 'All the buttons are polished.', 13, 'band'],
    legs: ['Parade Trousers', 'With a golden stripe.', 9, 'beat'],
    feet: ['Marching Boots', 'Left, right, left, right.', 10, 'step'],
    back: ['Big Drum', 'Boom! Everybody is awake.', 26, 'drum'],
  }),
  ...outfit('diver', {
    head: ['Mask and Snorkel', 'Ready for deep water and deep baths.', 15, 'dive'],
    torso: ['Diving Suit', 'Fish think it rather smart.', 13, 'fish'],
    legs: ['Diving Trousers', 'Dry again in no time.', 9, 'swim'],
    feet: ['Flippers', 'Flip, flap, flop.', 12, 'flip'],
    back: ['Starfish', 'It wanted to come along.', 28, 'starfish'],
  }),
  ...outfit('dinosaur', {
    head: ['Dinosaur Hood', 'It only bites homework.', 30, 'dinosaur'],
    torso: ['Dinosaur Top', 'With a tummy made for tickling.', 18, 'roar'],
    legs: ['Dinosaur Trousers', 'A hundred million years in fashion.', 14, 'stomp'],
    feet: ['Dinosaur Feet', 'They leave remarkable tracks.', 16, 'claw'],
    back: ['Dinosaur Tail', 'Mind the vases.', 38, 'monster'],
  }),
];

/** Of who has taken every colour off. */
export const PLAIN_SKIN = '0xe0e1e3';
export const skins = [
  '0x90b541',
  '0xffc93c',
  '0x7fcfe9',
  '0xf0838a',
  '0x9966cc',
  '0x4cb963',
  '0xcd6035',
  PLAIN_SKIN,
  '0xa9714b',
  '0x3fb5a8',
  '0xf2a7cf',
  '0xf5d9a8',
];
export const findGarment = (id: string) => wardrobe.find((garment) => garment.id === id);
