import type { YearLevel } from './years';

/** The rest of both classes: who they are stands here, how they have done in `classProgress.ts`. */
const names: Record<'Kingfishers' | 'Otters', Partial<Record<YearLevel, string>>> = {
  Kingfishers: {
    Year1: `Aisha Bello, Benji Novak, Clara Whitfield, Dario Conti, Edie Marsh, Farid Nasser, Gigi Laurent,
      Hamish Boyd, Isla Tremblay, Jonah Pike, Kaia Solberg`,
    Year2: `Nico Alvarez, Orla Keane, Petra Havel, Quincy Adeyemi, Rosa Jimenez, Stefan Ilic, Tilly Barlow,
      Umar Siddiqui, Vera Kozlova, Wren Hollis, Xanthe Pappas, Yusuf Aydin, Zeb Carver`,
    Year3: `Ada Lindholm, Bram de Wit, Cleo Martins, Dev Kapoor, Emre Yildiz, Freya Nilsen, Gus Harding,
      Hana Sato, Idris Warsame, Juno Reyes, Kit Ferris, Lila Moreau`,
  },
  Otters: {
    Year4: `Marlon Grant, Nadia Petrova, Otis Campbell, Priya Menon, Rafael Duarte, Saskia Vos, Theo Lambert,
      Uma Krishnan, Viktor Horvat, Willa Stone`,
    Year5: `Amara Eze, Bastian Krause, Celia Fontaine, Dylan Murphy, Esme Caldwell, Felix Aguilar, Greta Olsen,
      Hassan Jaber, Ivy Thornton, Jasper Liu`,
    Year6: `Keira Donnelly, Lorenzo Ricci, Maya Abrams, Nils Eklund, Olive Prescott, Pablo Serrano,
      Rhea Banerjee, Silas Whitaker, Thandi Khumalo`,
    Year7: `Ursula Beck, Vikram Joshi, Winnie Achieng, Yannick Dubois, Zara Hussain, Axel Berger, Bella Santoro,
      Caleb Osei, Daphne Yeo`,
  },
};

export const classmates = Object.entries(names).flatMap(([group, years]) =>
  Object.entries(years).flatMap(([year, list]) =>
    list.split(/,\s+/).map((name) => {
      const [givenName = '', ...rest] = name.split(' ');
      return { givenName, familyName: rest.join(' '), year: year as YearLevel, group };
    }),
  ),
);
