export type YearLevel = 'Prep' | 'Year1' | 'Year2' | 'Year3' | 'Year4' | 'Year5' | 'Year6' | 'Year7';
