/*
 * Builds the length rules for a review's title and its longer text.
 */
import {lengthRules} from '@/components/form/rules';

export const titleRules = lengthRules(3, 150);
export const contentRules = lengthRules(30, 3000);
