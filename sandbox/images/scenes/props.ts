/*
 * Builds subjects from catalogue colours and places their drawings in a scene, either on the floor
 * or on a hook.
 */
import { type ColourName, colour } from '@/sandbox/catalogue/colours';
import { group } from '@/sandbox/images/drawing/svg';
import { drawSubject, GROUND, HOOK } from '@/sandbox/images/drawSubject';
import type { Garment, Pattern, Subject } from '@/sandbox/images/types';

export const item = (garment: Garment, name: ColourName, pattern: Pattern = 'solid'): Subject => ({
  garment,
  pattern,
  hex: colour(name).hex,
});

/**
 * Transforms apply from right to left: the ground line moves to 0 first, so the subject stands at
 * (x, y) at any scale.
 */
export const standing = (subject: Subject, id: string, x: number, y: number, scale: number) =>
  group(`translate(${x} ${y}) scale(${scale}) translate(0 ${-GROUND})`, drawSubject(subject, id, true));

/** On a hanger whose hook is at the point. */
export const hanging = (subject: Subject, id: string, x: number, y: number, scale: number) =>
  group(`translate(${x} ${y}) scale(${scale}) translate(0 ${-HOOK})`, drawSubject(subject, id, true));
