/** Words that a child of this school may build. */
export const dictionary = `
  a ability abolish about above abrupt absence abstract abyss accelerate accept accessible accessory
  accidentally accommodate accommodation accompany according accumulate achieve acoustic acquaintance
  acquiesce acquire acrylic action activity actor actually addition address adjustable admission admit
  adorable advantage advantageous adventure advertise advice advise advocate aesthetic affect after again
  age aggressive aghast agreeable agriculture air aisle algae algebra algorithm all alliteration allowance
  allowed allusion almond almost aloud alphabet alphabetical also although always am amateur amazed
  ambassador ambidextrous ambiguous ambitious ambivalent ambulance amendment amphibian amplify amplitude an
  anachronism analogy analyse anarchy ancestor anchor ancient and anecdote angle angrily animal annoy
  anonymous antennae anthropology anticipate anticlockwise antidote antifreeze antique antithesis antonym
  anxious any anybody apologise apostrophe apparatus apparent appear appearance appendices apple appreciate
  approximate aquarium aquatic aqueduct archaeologist archaeology archipelago architect architecture archive
  are argue argument aristocracy armful arpeggio arrive artefact artificial artist as ascend ascent ask
  asked aspire assent assertion assistance asteroid astonished astronaut astronomer astronomy asymmetrical
  at atmosphere attached attendance attract audible audience author autobiography autograph automatic
  automation autonomous autumn available avalanche average avocado away awkward axis babies back backpack
  bacteria badge badger badly bag baking balance ball ballad bandage bandwidth bang bank bankrupt bare
  bargain baritone basil basket bat bath bathtub battery bawl bazaar be beach bean bear beautiful because
  bed bedroom bee beech beehive been beetroot before behind beige believe bell bench benches benefactor
  benevolent berries best bewildered bias bicycle big bigger biggest bike bilingual bin binary binoculars
  biography biology bird biscuit bizarre blacksmith blew blue blueberry board boastful boat boil bone book
  bookmark bookshelf boot bored born both bottle bought boulevard bounce boundary boutique box boxes boy
  brake bravely bread breadcrumb break breakable breakfast breath breathe breathless bridal bridge bridle
  brief bright brightness brilliant bristle broach broccoli brochure brother brought brown brush brushes
  bubble budge bug builder building bun bundle buoy buoyancy bureaucracy buried burn bus buses busiest
  business bustle busy but butterflies butterfly button buy buzz by bye cabbage cacophony cacti cadence
  caffeine cage cake calendar calibrate call calligraphy calm calmly calves camaraderie camel camouflage
  campaign campfire can can't candidate candle canvas canvass canyon cap capable capital capture car care
  careful careless caricature carpenter carriage carried carrot cartographer cartwheel carving cash castle
  cat catalogue catalyst catastrophe catch category caught cautious cave ceiling celebrate celebration
  cellar censor centipede centre century ceramic cereal chain chair chalet chalk chameleon chancellor
  chandelier change changeable chaos character charcoal charge charisma chat chauffeur cheerful chef
  chemical chemist chemistry cheque cherries chess chew chick child children chimney chip chisel chlorophyll
  choir choose chop chord choreography chorus chose chronological chrysalis cinema cinnamon circle circuit
  circumference circumnavigate circumstances circumvent circus cities city civilisation clap clapped
  clapping clarify clarinet class classify claustrophobia claw clay clean clear clientele climate climb
  climber clock clothes cloud cloudless clue clumsily coarse coast coastal coat cocoon coefficient coherent
  coin coincidence cold collage collapsible colleague collection collision colloquial colonel colourful
  column comb combustion come comet comfortable comically commemorate commercial committed committee
  communal communicate community compass compatible competent competition complement compliment component
  composition compromise compulsory concede conceited concentrate concert concerto conclusion condemn
  condensation conductor confidence confident confidential confused confusion connoisseur connotation
  conscience conscientious conscious consensus consequence consequently consistent conspicuous conspire
  constellation constitution construct continent contradict contradiction contrary controlled controversial
  controversy convenience convenient convertible convince cook cooperate coordinate copied cord corn corner
  correspond corroborate cot cotton could couldn't council counsel counsellor counterfeit countries country
  couple course courteous cousin cover cow crab crater crawl creak cream creature credible creek crescendo
  crescent cried crises criteria criticise critique crown crucial crumb cry cryptic crystal cube cue cuisine
  cup cupboard curator curiosity curious currant current cursor cut cutlery cygnet cylinder cymbal cynical
  dad daisies dance dangerous dark darkness database daughter day dear debate debris debt decade decathlon
  deceit deceive decent decide deciduous decimal decision decorate decoration deduce deep deer definitely
  dehydrated delicious delighted delightful democracy den denominator dentist departure dependable dependant
  descend desert design desperate dessert destination destruction determined develop device devise diagonal
  dialogue diameter dictate did didn't diesel different difficult dig digging digital dilapidated dilemma
  dinner diplomacy direction dirt disadvantage disagree disappear disappoint disappointed disastrous
  disbelief disconnect discover discreet discrete discussion disguise dish dishes dishonest dislike dismiss
  dismount disobey disorder disposable disrupt dissatisfied dissolve dissonance distance distract divide
  diving division do dodge doesn't dog doll dolphin don't donkey door doorbell doorknob dot double doubt
  dough down download dozen draft dragonfly draught draw dream drew dried driftwood drink dripping dropped
  drought drum dry duck duet durable dwarf dynasty each eager earthquake earthworm easel easier easily eat
  echo eclipse ecosystem ecstatic edge edible effect efficient egg eiderdown eight eighty eject election
  electric electrician electricity elegant elephant elicit eligible eloquent embarrassed embarrassment
  embroider embroidery emergency emigrate emit emphasis emphasise enclosure encryption endless endurance
  energy engine engineer enigma enjoy enjoyable enjoyment enormous enough enrol ensemble enthusiastic
  entourage entrance entrepreneur envious environment ephemeral epilogue epitome equal equation equator
  equilateral equilibrium equinox equipped equivalent ergonomic erosion erupt especially essential estimate
  estuary etiquette euphemism euphoria evaluate evaporate evaporation every everyone evidence exaggerate
  exasperated exceed excellent except excited exemplify exempt exercise exhale exhausted exhibit exhibition
  exhilarating existence expedition experience experiment explanation explicit explosion exponential export
  expression extension extract extravagant facade fair fairies fall fallacy familiar families famous fan
  fancy far fare farm farmyard farther fascinate fast fasten father fatigue favourite fearless feasible
  feather feet feign fence ferocious festival fetch few fiction fictitious fiddle fierce fill finally
  financial find first fish fitness five fizz flag flair flapping flare flat flew flexible float floor flour
  flower flowerpot fluent fluorescent flute fly fog foggy folk food football footprint for foreign forest
  forfeit forgery forgetful fork formidable formula formulae fortify fossil found foundation four fox foxes
  fraction fragrant freight frequent fresco freshness friction fried friend frog from frustrated fudge
  fulfil full full-time fun fungi funnel funnier funny fur furious furniture furthermore fuss future gadget
  gait galaxy gallery game garage garden gardener gate gauge gave geese gem generous genre gentle gently
  geography geology geometry gerbil germinate gesture get geyser ghastly gherkin giant gift giggle ginger
  giraffe girl give glacier glad glasses glisten glove glue gnarled gnat gnaw gnome go goat gold goldfish
  good got gourmet government grabbed graceful gracious graph grass grasshopper grate grateful gravel
  gravity great greedily green greenhouse gregarious grew groan grotesque grow grown grumble grumpy
  guarantee guard guess guest guidance guide guitar gullible gym habitat had hair half halves hammer handful
  handkerchief hang hangar hanger happier happiest happily happiness happy harbour hare harmless harmony has
  hasn't hat haul have haven't hawk hay haystack he head heal hear heard heavier heavy hedge hedgehog heel
  heir hello help helped helpful helping hemisphere hen her herd here heritage hesitant hesitate hesitation
  hexagon hide hideous hierarchy high hiking hill him hindrance hinge his history hoard hoarse hobbies
  hockey hold hole hologram home homework homophone honest honey honeycomb hoop hooves hop hopeful hopeless
  hopping horde horizon horizontal horrible horse horseshoe hospitable hospital hot hottest hour house how
  hug huge hummed humorous hundred hungrier hungrily hurricane hurried hurt hustle hut hydrant hydraulic
  hydrogen hygiene hyperbole hyphen hypnotise hypocrite hypotenuse hypothesis hypothetical ice identify
  identity idiosyncrasy idle idol if igneous illegal illegible illicit illiterate illogical illusion
  illustrate imaginary imagine immature immediately immense immigrant immobile impartial impatient
  impeccable imperfect implicit imply impolite import importance impossible impractical impression
  improbable improvise in inactive incomplete incorrect incredible indelible independence indispensable
  individual inertia inevitable inexplicable infallible infancy infectious infer infinity inflatable
  influence influential information ingenious initial innocent inscription insect inspect instalment
  instance instruction instrument insulate insulator insurance integer intelligence interact intercede
  interface interfere interference intermittent international internet interrogate interrupt intervene into
  intrigue invasion invention inventor invertebrate investigate invisible iridescent irony irrational
  irregular irrelevant irresistible irresponsible irreversible irrigation irritable is island isle isn't
  isosceles it it's itinerary jacket jam jar jealous jelly jellyfish jeopardy jersey jet jewel jewellery job
  jockey jog join joke jostle journey joy joyful judge jug juggle juice jump jumped jumping jungle
  jurisdiction justify juxtaposition kaleidoscope keep kennel kernel kettle key keyhole khaki kick kiln
  kilometre kind kindly kindness king kitchen kite kitten knack knapsack knead kneel knew knight knit
  knitting knob knobbly knock knot knotted know knowledge knowledgeable known label laboratory labyrinth
  ladies ladybird lagoon lake lamb lamp language larvae lasagne last late latitude laughter launch lawn
  lazily laziness leaf league leak leather leaves lecture ledge leek legendary legible legislation leisure
  lentil less lessen lesson let let's letter lettuce lever liaison libraries library libretto licence lid
  lifeboat light lighthouse lightning like line liquefy liquid listen literature litre little live loaves
  local lock lodge log logical lonely long longitude look looked looking loose lose lost lot lotion loud
  loudly love luck luckiest luckily ludicrous luggage luminous lunch lunches lynx lyric lyrics machine
  machinery magic magician magnanimous magnet magnetic magnetism magnify magnitude main maintain maintenance
  make making malevolent malfunction malice mammal man manageable mane manoeuvre manual manufacture
  manuscript many map marble mare market married martial marvel marvellous masterpiece mat match
  mathematician may mayor me measure meat mechanic mechanism medal meddle medieval meet melancholy melody
  memorable memorise men mess message messier metal metamorphosis metaphor meteor meteorite meteorology
  meticulous metre metronome mettle mice microphone microscope middle might milk millennium million
  millipede mind mineral miniature minus minuscule minute mirage misbehave miscellaneous mischief
  mischievous miserable mishear misjudge mislead misplace misread miss missed mission misspell mist mistake
  mistaken mix mixture mnemonic modest moisten moisture molecule momentum monarch money monkey monochrome
  monologue monorail monotonous monsoon moon moonlight moose mop more moreover morning mortgage mosaic most
  moth mother motion mountainous mouse mousse mouthful move movement much mud muddle muddy mug multiply
  multitude mum mural musical musician mussel my mystery mystique myth nail name nap narrator nature naughty
  naval navigate near nearly neatly necessary necessity necklace need needle negligible neighbour
  neighbourhood nemesis nervous nest nestle net network nevertheless new newspaper next nicer night nine
  ninth nitrogen no nocturnal nod noisier noisily nonchalant nonsense noodle not note notebook nothing
  notice noticeable notwithstanding now nuclei nucleus nudge nuisance numb number numerator nurse nut
  nutritious o'clock oasis obedience obedient obey objective oblique observant observatory obsolete occasion
  occupy occur occurred occurrence ocean octagon octave of off office official oil old old-fashioned ominous
  omit omnivore on once one only onomatopoeia opaque opinion opportunity opposite optician optimistic or
  orange orbit orchestra orchid ordinary organise organism origami osmosis other ought our out outrageous
  overboard overflow overgrown overtake overture owl oxen oxygen pack paddle page paid paint paintbrush pair
  palace palate palette palindrome pamphlet pan pancake parachute paradox paragraph parallel parallelogram
  parcel parents park parliament parsley part-time partial particle parties party passed passion password
  past pastime patch path patience patrolled pattern pause paw paws payment peace peaceful peaches pear
  pebble pedal peddle pedestrian peel peer peg pen pencil peninsula pentagon people perceive percentage
  percussion performance perimeter periscope permanent permeable permission permit permutation perpendicular
  perseverance persistent personnel perspective persuade pet petal phantom phase phenomena phenomenon
  philanthropist phoenix phone photo photographer photosynthesis phrase physical physics pick picnic picture
  picturesque pie piece pier pierce pig pigment pin pineapple pink pixel pizzicato plain plane planet
  planned plant plaque plate plateau plausible play playful playground playwright pleasure plough plum
  plumber plunge pneumatic point pointless poisonous police politician pollen pollinate pollution polygon
  pond ponies poor popcorn popularity population porous porridge portable portrait position possible
  postpone pot potential potion pottery pour practice practise pragmatic precede precious precipitation
  precocious predator predict predictable preference preferred preheat prehistoric prejudice premise prepare
  preschool pressure pretentious pretty preview prey price priceless prince principal principle privilege
  probability proceed procession profession profit programmer projector prologue pronunciation propelled
  prospect protein prototype proud proudly prove provide provoke pseudonym psychology pterodactyl puddle
  puff pull pulley puncture pup pupil puppies puppy purify purple push put puzzled pyramid quack quadratic
  quadrilateral quadruple quantity quarrelling quarter quartet quay queen question questionnaire queue
  quiche quick quickly quiet quintet quite quiz rabbit race radius rain raincoat rainforest ran rapport
  raspberry rat ratify rattle ravine read ready realise reasonable rebuild rebuttal recede receipt receive
  recharge reciprocal recognisable recognise recommend rectangle rectify recycle red redraw reduce reference
  referendum referred refill reflection refraction refute regretted rehearsal rehearse reheat reign rein
  reindeer reject rejoin relevant reliable relieved reluctant remainder remarkable remind reminisce rename
  rendezvous renewable reopen repaint repay repertoire replace replay replied reply reprieve reptile
  republic rescue reservoir residence resign resilient resistance respectable responsible restaurant
  restless retell retrieve return reuse reversible revise revision revisit reward rewind rewrite rhetorical
  rhinoceros rhombus rhubarb rhyme rhythm rhythmic ribbon rice rich ricochet ride riding right ring rip
  ripple river riverbank road robot rock rode role roll room root rope rotation rough round route rowboat
  royal rub rug rule run running rural rush rustle sabotage sack sad saddle sadness safely said sail sailor
  sale salmon same sand sandal sandcastle sandpaper sandwich sandwiches sarcasm sat satellite satire
  satisfactory sauce savannah saw saxophone say scare scarecrow scarves scene scenery scenic scent scented
  sceptical sceptre schedule scheme scholar school schooner science scientist scissors score scratch
  screwdriver scribble sculptor sculpture scythe sea seashell seaside seat seaweed second-hand secondary
  secretly section sediment see seed seen seismic seize self-portrait sell seller semicircle sensible sensor
  sent sentence separate sequence serial serious session seven shadow shape share shark she shed sheep shell
  shelves shepherd shine shining ship shirt shoelace shop shopping shore short should shouldn't shout shovel
  show shriek shut shy siege sign signal signalling signature significant silence silhouette silliest
  silliness silly simile simple simplify simulation simultaneous sincerely sing sink sister sit site
  situation six skateboard skating skilful skipping sky sledge sleep sleepless sleepy sleigh sleight slice
  slide slippery slow slowly small smile smiling smudge snail snake snap snow snowball snowflake snuggle so
  soap soar sociable social sock soften softly softness software soil solemn solid soliloquy solstice
  soluble some somewhere son song sonnet soon soprano source souvenir sovereign space spaceship spacious
  spaghetti spanner spare sparkle special species spectacle spectator spectrum sphere spin splash sponge
  spontaneous spoonful sport spotless spotted spreadsheet sprinkle squabble square squash squirrel staccato
  stage stair stairs stalactite stalagmite stanza star stare starfish station stationary stationery statue
  stay steal steel stem stencil step stew stick stillness stitch stone stop stopped store storey stories
  storm strait straw strawberry strength strenuous structure struggle studio stupefy subjective submarine
  submerge submit subscribe substance substantial subterranean subtitle subtle subtraction subway succumb
  such suddenly sufficient suffrage sugar suite summary summer sun sunflower sunglasses sunnier sunny sunset
  superfluous supermarket supersede supersonic superstar superstitious supervise supply sure surf surface
  surprise surprised surveillance susceptible suspect suspicious sustainable swallow swamp swan swap swarm
  swim swimming swing switch syllable symbiosis symbol symmetry sympathetic sympathy symphony synchronise
  syncopated synonym synopsis synthetic syrup system table tail take tale talk tall tambourine tangible
  tangle tap tapestry taught taut tea team teaspoon technical technician technique technology tectonic
  telegraph telephone telescope television tell temperamental temperate temperature tempo temporary ten
  tenacious tent terrible terrify territory tessellate texture thank thankful that that's the their them
  then there therefore thermal thermometer they they're they've thick thieves thin thing think thinner third
  this thistle thorough though thought thousand thread three threshold threw throne through throw thrown
  thumb thunderstorm thyme tick tide tidied tidiness tidy tie tied tight time tin to toad toadstool toast
  today told tolerant too toolbox toothbrush top torch torches torrential touch tough towards towed towel
  town toy tragedy train transfer transferred transform translate translucent transmit transparent transport
  trapezium travel tray treasure treaty tree tremble tremendous triangle tributary tricycle tried
  trigonometry trilogy trip tripod triumph trolley trombone trophy tropical trotted trouble trudge true
  truly trumpet truthful try tub tube tugboat tundra tune tunnel turbulence turn turtle twelfth twig two
  typhoon typical tyre ubiquitous unanimous unavoidable uncover under underground underline underneath undo
  uneven unfair unfold unfortunately unhappy unify unique unison university unkind unknown unload unlock
  unlucky unnecessary unpack unplug unripe unroll unsafe unseen untangle untidy untie unusual unwell unwrap
  unzip up urban us use useful useless usual usually vacant vacuum vain valid valley valuable van vane
  vapour variety various varnish vegetable vehicle vein velocity vengeance ventriloquist verdict verify
  version vertebrae vertebrate vertical vertices very vet vicious viewpoint village villain violin virtual
  virtuoso viscous visible vision visitor visual vociferous vogue volcanic volcano voluntary voracious vowel
  voyage vulnerable vulture waffle wag wait walk wall wallet wander want wardrobe warm warmth warn was wash
  washable wasn't wasp watch watchful water watercolour waterfall watermelon wave way we we'll we're we've
  weak weakness wear weather weaving web wedge week weekend weigh weight weird well well-known went were wet
  wettest whale what wheel wheelbarrow when where whereas whether which while whistle white who who's whole
  wholly whose why wield wig wild will win wind windmill window wing wink winter wireless wish wishes witch
  with withhold wobble woke wolves women won won't wonderful wood woodpecker wool word wore work workbench
  worker world worm worried worse worst worth would wouldn't wrap wrapped wrapper wreath wreck wreckage wren
  wrestle wrestler wriggle wriggly wring wrinkle write writer writing written wrong wrote wry xylophone
  yacht yawn year yell yellow yes yield yoghurt yoke yolk you you're young your zip zoo
`;
