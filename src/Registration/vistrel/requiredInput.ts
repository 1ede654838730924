/*
 * Supplies a check that refuses nothing but the empty string, so a lone space passes, and the
 * message for a required field.
 */
import { localize } from '@/localization/localize';

export const defaultValidation = (text: string): boolean => text !== '';

export const requiredText = localize('LABEL')('This field is required.');
