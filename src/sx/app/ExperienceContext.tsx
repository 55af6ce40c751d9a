/** Which of the two student areas the user sees, and which menu, bar and currency go with it. */
import { type ReactNode, useMemo, useReducer } from 'react';
import { createContextModule } from '../../app/contextModule';
import { FeatureFlags } from '../../app/features';
import type { Page, Redirect } from './page';

/** The codes are shared with bundles that know them as numbers. */
export const Experience = { Secondary: 0, Journey: 1 } as const;
export const Menu = { Initials: 0, JourneyInitials: 1, Menuless: 2 } as const;
export const NavBar = { Modern: 0, Barless: 1, Bubble: 2 } as const;
export const Currency = { Gems: 0, Tiles: 1 } as const;

type Code<Codes> = Codes[keyof Codes];
export type Experience = Code<typeof Experience>;
export type Menu = Code<typeof Menu>;
export type NavBar = Code<typeof NavBar>;
export type Currency = Code<typeof Currency>;

type Choices = { whatExperience: Experience; whatMenu: Menu; whatNavBar: NavBar; whatCurrency: Currency };

const { use, Provider: Value } = createContextModule({
  whatExperience: Experience.Journey as Experience,
  whatMenu: Menu.Menuless as Menu,
  whatNavBar: NavBar.Barless as NavBar,
  whatCurrency: Currency.Gems as Currency,
  changeExperience: (_: Experience) => {},
  changeMenu: (_: Menu) => {},
  changeNavBar: (_: NavBar) => {},
});

export { use as useApi };
export const useStudentExperience = () => use().whatExperience;
export const useMenu = () => use().whatMenu;
export const useNavBar = () => use().whatNavBar;
export const useCurrency = () => use().whatCurrency;

/** Where a student's work is: the mission map, or the list of missions. */
export const missionsOf = (experience: Experience): Page =>
  experience === Experience.Journey ? { name: 'JourneyMissions' } : { name: 'SecondaryMissions' };

/** The way back to the missions that most pages end with. */
export function useStudentMissionsRedirect(redirect: Redirect) {
  const experience = useStudentExperience();
  return () => redirect(missionsOf(experience));
}

const looksOf = (whatExperience: Experience) =>
  whatExperience === Experience.Journey
    ? { whatExperience, whatMenu: Menu.JourneyInitials, whatNavBar: NavBar.Bubble }
    : { whatExperience, whatMenu: Menu.Initials, whatNavBar: NavBar.Modern };

function initialChoices(hasFlag: ReturnType<typeof FeatureFlags.use>): Choices {
  const hasTiles = hasFlag('CurrencyComesFromStudentHasTileCurrency')
    ? hasFlag('StudentHasTileCurrency')
    : !hasFlag('StudentHasPrimaryUx');
  return {
    ...looksOf(hasFlag('StudentHasPrimaryUx') ? Experience.Journey : Experience.Secondary),
    whatCurrency: hasTiles ? Currency.Tiles : Currency.Gems,
  };
}

const change = (choices: Choices, changed: Partial<Choices>): Choices => ({ ...choices, ...changed });

/** Reads the flags once: nobody's area changes while they are in it. */
export function Provider({ children }: { children: ReactNode }) {
  const [choices, dispatch] = useReducer(change, FeatureFlags.use(), initialChoices);
  const api = useMemo(
    () => ({
      ...choices,
      changeExperience: (experience: Experience) => dispatch(looksOf(experience)),
      changeMenu: (whatMenu: Menu) => dispatch({ whatMenu }),
      changeNavBar: (whatNavBar: NavBar) => dispatch({ whatNavBar }),
    }),
    [choices],
  );
  return <Value value={api}>{children}</Value>;
}
