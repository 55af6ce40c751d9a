import { type Effect, ExtensionType, extensions, Graphics, type InstructionSet, type WebGLRenderer } from 'pixi.js';
import type { Container } from 'pixi.js';
import type { StageRect } from '../components/maskableByRect';
