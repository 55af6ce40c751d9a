/**
 * The word lists of the curriculum. A line is a word and a sentence that holds it; a word that stands in several
 * lists has its sentence once and only its name elsewhere. Lists hold 4 to 30 words of at most 20 letters.
 */
export const wordLists = {
  'short a': `
    cat: The cat sleeps in the sunny window.
    map: Our map shows the way to the beach.
    hat: Grandpa wears his hat in the garden.
    bag: I put an apple in my bag.
    jam: We made jam from the plums.
    van: The blue van brings fresh bread.
    ant: An ant can carry a big crumb.
    clap: Everyone began to clap at the end.`,

  'short i': `
    pin: A shiny pin holds the badge on.
    fish: The little fish hides under a leaf.
    six: Six ducks swim in a row.
    lid: Please put the lid on the pot.
    wig: The clown has a curly green wig.
    milk: The kitten drinks warm milk.
    swim: We swim when the sea is calm.`,

  'short o': `
    dog: The dog waits by the front door.
    box: My box is full of smooth stones.
    hop: Frogs hop from stone to stone.
    log: We sat on a log and sang.
    pond: The pond is home to three newts.
    sock: I found my other sock at last.
    frog: A frog can jump a long way.`,

  'short u': `
    sun: The sun warms the kitchen floor.
    bus: The bus stops near our school.
    mud: My boots are covered in mud.
    cup: Dad drinks tea from a yellow cup.
    drum: She taps a slow beat on the drum.
    nut: The squirrel hides a nut for winter.
    jump: Can you jump over the puddle?`,

  'first words': `
    we: Today we plant seeds in pots.
    is: The moon is round tonight.
    up: The balloon floats up and away.
    go: Let us go and find the others.
    me: My sister waved at me.
    my: This is my best drawing.
    to: We walk to the library on Friday.
    in: The rabbit is in its burrow.
    it: I lost my glove but Mia found it.
    on: The cups are on the top shelf.`,

  'sight words one': `
    the: We fed the hens before lunch.
    was: The soup was hot and tasty.
    said: "Good morning," said the baker.
    you: I saved a seat for you.
    they: Look, they built a tall tower!
    have: We have two goldfish at home.
    come: Please come and see the nest.
    some: May I have some grapes?
    what: I wonder what is in the parcel.
    here: Put your wet coats here.`,

  'sight words two': `
    because: I smiled because you remembered my name.
    people: Many people came to the village fair.
    friend: A friend is someone who listens.
    could: If we hurry, we could catch the train.
    would: Sam would like a turn on the swing.
    again: Read the story again, please.
    every: I brush my teeth every evening.
    water: The plants need water in summer.`,

  'short e': `
    bed: The puppy has a soft bed.
    pen: Use a blue pen for your name.
    nest: Three eggs lie in the nest.
    red: A red kite danced in the wind.
    ten: I can count to ten in French.
    help: You can always ask for help.
    tent: We slept in a tent by the lake.`,

  'long a': `
    rain
    play: After lunch we play in the yard.
    snail
    train: The train goes through a tunnel.
    day: What a bright and windy day!
    paint
    tray
    tail: The fox has a white tip on its tail.
    stay
    chain: Make a paper chain for the party.`,

  'sh and ch': `
    ship: The ship sails out of the bay.
    shop: The shop on the corner sells kites.
    chat: We had a chat on the way home.
    chin: There is honey on your chin.
    shell: I can hear the sea in this shell.
    brush: A wide brush is good for the sky.
    lunch: We share our lunch under the tree.
    fish
    chick: The chick is yellow and fluffy.`,

  'ee and ea': `
    tree: An owl lives in the old tree.
    green: The new leaves are bright green.
    sleep: Bears sleep through the winter.
    sheep: One sheep has a black nose.
    leaf: A leaf landed on my head.
    dream: I had a dream about flying.
    beach: We built a castle on the beach.
    seat: Is this seat free?
    queen: The queen bee lays all the eggs.`,

  'days of the week': `
    Monday: On Monday we choose our new books.
    Tuesday: Our class sings every Tuesday.
    Wednesday: The market comes on Wednesday.
    Thursday: We go swimming on Thursday.
    Friday: Last Friday we flew our kites.
    Saturday: On Saturday I help in the garden.
    Sunday: We visit Grandma every Sunday.`,

  'words with an apostrophe': `
    don't: Please don't wake the baby.
    can't: I can't wait to show you.
    it's: Take a coat, because it's cold outside.
    we're: Tomorrow we're going to the zoo.
    I'm: Look at me, I'm upside down!
    didn't: The bus didn't stop today.
    let's: Hooray, let's open the window!`,

  'soft g and c': `
    giant: The giant was gentle and shy.
    page: Turn the page to see what happens.
    city: At night the city is full of lights.
    magic: The best magic trick used a teapot.
    circle: We sat in a circle and told stories.
    orange: I peeled an orange for my brother.
    pencil: My pencil needs sharpening.
    bridge: Ducks swim under the bridge.`,

  'igh, ie and y': `
    night: Bats come out at night.
    light: The lighthouse sends its light far out.
    bright: One bright star is really a planet.
    high: The swing goes high into the air.
    pie: We baked a pie with berries.
    tie: Can you tie your own laces?
    sky: A rainbow crossed the sky.
    fly: Some birds cannot fly at all.
    right: Turn right at the bakery.`,

  'ou and ow': `
    cloud: That cloud looks like a whale.
    house: The house has a round window.
    mouse: A mouse ran behind the books.
    town: Our town has two bakeries.
    crown: He made a crown out of paper.
    flower: A bee visits every flower.
    sound: What is that humming sound?
    shout: I heard you shout my name.`,

  'silent letters': `
    knee: I have a plaster on my knee.
    knock: There was a soft knock at the door.
    write: I will write you a postcard.
    lamb: The lamb follows its mother.
    climb: Goats can climb steep rocks.
    thumb: Hold the brush with your thumb.
    island: We rowed to a tiny island.
    listen: If you listen, you can hear the owl.
    castle: The castle stands on a green hill.`,

  'more than one': `
    leaves: We raked the leaves into a heap.
    wolves: The wolves howl to find each other.
    children: The children planted a row of trees.
    feet: My feet are cold after the paddle.
    teeth: Sharks grow new teeth all the time.
    geese: The geese fly south in autumn.
    mice: Two mice live behind the barn.
    berries: These berries are sweet and ripe.
    babies: The babies laughed at the puppet.`,

  'endings with -tion': `
    station: We met at the station at noon.
    action: The film was full of action.
    question: That is a very good question.
    nation: Every nation has its own songs.
    invention: The bicycle is a clever invention.
    direction: The wind changed direction.
    addition: Mo is quick at addition.
    collection: My shell collection fills a drawer.`,

  'sound alike': `
    their: The twins painted their bikes.
    there: Look over there, a dolphin!
    hear: I can hear the ice cream van.
    here
    knight: The knight polished his helmet.
    night
    peace: After the storm came peace and quiet.
    piece: Would you like a piece of cake?
    whole: We read the whole book in one day.
    hole: The mole dug a deep hole.`,

  'plants and animals': `
    habitat: A pond is a habitat for newts.
    insect: An insect has six legs.
    mammal: A whale is a mammal, not a fish.
    seed: Each seed holds a tiny plant.
    root: The root drinks water from the soil.
    petal: A petal fell on the table.
    feather: I found a grey feather on the path.
    burrow: The wombat digs a long burrow.
    hatch: The turtles hatch on a warm night.
    migrate: Many birds migrate before winter.`,

  'big words': `
    hippopotamus: The hippopotamus yawned at the visitors.
    thermometer: The thermometer shows twenty degrees.
    constellation: We found a constellation shaped like a swan.
    extraordinary: What an extraordinary hat you are wearing!`,

  'prefixes un-, re- and dis-': `
    unhappy: The unhappy puppy wanted its ball.
    untie: Please untie the boat before we row.
    unusual: An unusual bird sat on our fence.
    rebuild: We can rebuild the tower together.
    replay: Let us replay the last song.
    return: I must return these books today.
    disagree: Good friends can disagree kindly.
    discover: Divers discover new fish every year.
    disappear`,

  'science words': `
    molecule: A water molecule is far too small to see.
    gravity: On the moon, gravity is much weaker.
    energy: The wheel turns the stream into energy.
    oxygen: Plants give us oxygen to breathe.
    magnet: A magnet picked up all the pins.
    planet: Which planet has the most moons?
    volcano: The volcano has slept for a century.
    fossil: She found a fossil of a fern.
    temperature: The temperature drops after sunset.
    experiment: Our experiment made a blue crystal.
    microscope: Under the microscope, pollen looks spiky.
    hypothesis: We tested our hypothesis three times.`,

  'tricky words': `
    necessary
    separate
    rhythm
    conscience: My conscience told me to own up.
    embarrass: I did not mean to embarrass you.
    definitely: This is definitely the right path.
    occasion: We saved the cake for a special occasion.
    receive: Did you receive my letter?
    weird: A weird noise came from the attic.
    neighbour`,

  'endings with -ous': `
    famous: A famous singer grew up in our street.
    dangerous: The cliff path is dangerous after rain.
    curious: The curious cat opened every drawer.
    enormous: An enormous wave lifted the boat.
    nervous: I was nervous before the play.
    delicious: The soup was hot and delicious.
    courageous: It was courageous to speak first.
    mysterious: A mysterious light shone in the tower.`,

  'endings with -able and -ible': `
    comfortable: These boots are warm and comfortable.
    reliable: We need a reliable torch for the cave.
    valuable: The old coin turned out to be valuable.
    possible: Is it possible to swim that far?
    horrible: There was a horrible smell in the bin.
    flexible: A flexible branch bends in the wind.
    invisible: The ink is invisible until you warm it.
    sensible: Wear sensible shoes for the hike.`,

  'endings with -ance and -ence': `
    distance: From a distance the hill looks blue.
    entrance: The entrance is behind the fountain.
    silence: There was silence before the whistle.
    patience: It takes patience to train a parrot.
    difference: Can you hear the difference between them?
    appearance: The comet made a brief appearance.
    audience: The audience clapped for ten minutes.
    evidence: The footprints were evidence of a fox.`,

  'i before e': `
    believe
    ceiling
    receipt: Keep the receipt in case it breaks.
    field: Two foxes played in the field.
    shield: The shield was painted with a lion.
    deceive: A mirage can deceive your eyes.
    niece: My niece is older than I am.
    receive`,

  'double letters': `
    accommodate: The tent can accommodate six people.
    committee: The committee chose the new mascot.
    address: Write your address on the parcel.
    balloon: The balloon drifted over the valley.
    success: The bake sale was a huge success.
    possession: My favourite possession is a compass.
    tomorrow: The race starts tomorrow at noon.
    appear: Two dolphins may appear at any time.`,

  'greek roots': `
    telescope: Through the telescope we saw the rings of Saturn.
    photograph: This photograph shows my great-grandmother.
    biology: In biology we grew beans in a maze.
    autograph: The goalkeeper gave me her autograph.
    automatic: The automatic doors opened by themselves.
    geography: Our geography class drew the coastline.
    microscope
    thermometer`,

  'words from other languages': `
    ballet: My brother learned ballet last year.
    pyjamas: He ran outside in his pyjamas.
    yoghurt: There is honey in the yoghurt.
    kayak: We paddled the kayak around the island.
    safari: On safari we counted nine giraffes.
    karate: She has a green belt in karate.
    piano: The piano needs tuning again.
    tsunami: A siren warns of a tsunami.`,

  'linking words': `
    although: We went out, although it was raining.
    however: It was late; however, nobody was tired.
    therefore: The bridge was closed, therefore we took the ferry.
    meanwhile: The others, meanwhile, had built a raft.
    because: I stayed inside because of the storm.
    unless: We leave at six unless it snows.
    whereas: I like maps, whereas she likes stories.
    eventually: The snail eventually reached the wall.`,

  'words of mathematics': `
    fraction: A half is a fraction of a whole.
    triangle: Each triangle has three corners.
    diameter: Measure the diameter of the wheel.
    average: The average of two and four is three.
    symmetry: A butterfly shows perfect symmetry.
    parallel: The rails run parallel to the river.
    equation: Both sides of an equation are equal.
    percentage: What percentage of the ice has melted?`,

  'words for arguing': `
    opinion: In my opinion the first draft was better.
    argument: Your argument has one weak point.
    conclusion: We came to the same conclusion.
    persuade: Try to persuade me with facts.
    convince: Nothing could convince the judge.
    reason: Give one reason for your answer.
    example: Add an example to each point.
    evidence`,

  'words of geography': `
    continent: Which continent has no trees?
    equator: The equator runs through the rainforest.
    peninsula: A lighthouse stands on the peninsula.
    glacier: The glacier moves a little every day.
    climate: Olives need a warm climate.
    harbour: Fishing boats fill the harbour.
    latitude: Sailors worked out their latitude from the stars.
    desert: It can be freezing in the desert at night.`,

  feelings: `
    anxious: The anxious crew watched the clouds.
    relieved: We were relieved to see the shore.
    furious: The furious goose chased us away.
    jealous: My dog is jealous of the kitten.
    grateful: I am grateful for your help.
    confident: She felt confident on the ice.
    delighted: Grandma was delighted with the card.
    exhausted: The exhausted climbers slept until noon.`,

  'the great mix': `
    ocean: The ocean is deeper than mountains are high.
    mountain: Snow covers the top of the mountain.
    village: The village has one street and ten dogs.
    market: We bought peaches at the market.
    lantern: The lantern glows in the dark.
    blanket: Wrap the blanket round your shoulders.
    whistle: The coach blew her whistle.
    biscuit: I dipped my biscuit in the milk.
    bicycle: His bicycle has a silver bell.
    kitchen: The kitchen smells of cinnamon.
    ladder: The ladder reaches the top branch.
    basket: There are kittens in the basket.
    button: One button is missing from my coat.
    candle: She lit a candle for each guest.
    circus: A circus came to the park.
    dragon: The dragon only wanted a friend.
    engine: The engine hums like a bee.
    forest: The forest is full of birdsong.
    guitar: My aunt plays the guitar.
    hammer: Pass me the hammer, please.
    jungle: Parrots call across the jungle.
    kettle: The kettle is starting to sing.
    lemon: A lemon makes the soup taste fresh.
    mirror: The budgie talks to its mirror.
    needle: Thread the needle with red wool.
    parcel: A parcel came from overseas.
    rocket: The rocket left a white trail.
    saddle: The saddle is worn and soft.
    ticket: Keep your ticket until the end.
    window: Frost made ferns on the window.`,

  'long a: ai, ay, a-e': `
    rain: We heard the rain on the tin roof.
    snail: A snail crossed the path and took all morning.
    paint: Why is there green paint on the cat?
    wait: Can you wait until I find my other shoe?
    tray: Dad carried six cups on one tray.
    stay: The ducks stay on the pond all winter.
    away: My balloon flew away over the trees.
    cake: Who put a carrot on top of the cake?
    gate: Our goat can open the gate with its nose.
    plane: The plane left a white line in the sky.
    shake: Wet dogs always shake when they are next to you.
    brave: The brave mouse asked the lion for some cheese.`,

  'words with a tricky spot': `
    ceiling: A balloon has been stuck to the ceiling since Sunday.
    believe: I believe the parrot is telling the truth.
    rhythm: The frogs kept a steady rhythm all night.
    necessary: It is not necessary to whisper to a cactus.
    musician: The musician tuned her violin on the bus.
    queue: The queue for pancakes went twice round the market.
    doubt: That was without a doubt the loudest sneeze of the year.
    vegetable: Which vegetable makes you cry when you cut it?
    separate: Please keep the muddy boots separate from the sandwiches.
    disappear: Biscuits disappear quickly in this house.
    cautious: The cautious tortoise looked left, right and left again.
    neighbour: Our neighbour waters his garden in the rain.`,
};

export type WordList = keyof typeof wordLists;
