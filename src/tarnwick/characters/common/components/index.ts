import ally from './ally';
import blink from './blink';
import character from './character';
import enemy from './enemy';
import healthBar from './healthBar';
import loiter from './loiter';

export const characterComponents = [character, ally, enemy, healthBar, loiter, blink];
