/*
 * Converts the claim in the route params to view props and displays them, supplying the function
 * that opens the phone link.
 */
import type { ScreenProps } from '@/config/routes';
import { links } from '@/platform/links';
import { ClaimDetail } from './ClaimDetail';
import { makeViewProps } from './claimViewProps';

export const HomeClaimDetailScreen = ({ route }: ScreenProps<'HomeClaimDetailScreen'>) => (
  <ClaimDetail {...makeViewProps(route.params.claim, call)} />
);

/**
 * Nothing awaits the opening, so a rejection has to be caught here; it is logged and the screen
 * stays as it is.
 */
function call(uri: string, number: string): void {
  links.openURL(uri).catch(() => console.error(`Unable to call ${number} using uri: ${uri}`));
}
