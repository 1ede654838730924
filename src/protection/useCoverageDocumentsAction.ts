/*
 * Turns the documents at hand into a function for a press, or into `undefined`, by which callers
 * know to offer no link. A list opens in the app's own screen, while a static policy has just an
 * address, which opens as a web page. Documents handed in by the caller go before those of the
 * plan.
 */
import { useMemo } from 'react';
import type { PolicyDocument } from '@/config/routes/plan';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { isStaticPolicy, useProtectionDetails } from '@/services/protection/useProtectionDetails';
import { openWebUrl } from '@/ui/web/openWebUrl';

interface DocumentsSource {
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Stands in place of the plan's own documents. */
  coverageDocuments?: PolicyDocument[];
}

/** What a press on "coverage documents" does; nothing where there are none to show. */
export function useCoverageDocumentsAction({
  navigation,
  coverageDocuments,
}: DocumentsSource): (() => void) | undefined {
  const { policy } = useProtectionDetails();
  return useMemo(() => {
    const listing = (coverageDocs: PolicyDocument[] | null) =>
      coverageDocs?.length
        ? () => navigation.navigate('CoverageDocumentsScreen', { coverageDocs })
        : undefined;
    // An empty list counts as handed in as well: it yields no action, and the plan's documents do
    // not step in.
    if (coverageDocuments) return listing(coverageDocuments);
    if (!policy) return undefined;
    if (!isStaticPolicy(policy)) return listing(policy.policyDocuments);
    const url = policy.coverageDocumentsUrl;
    return url ? () => void openWebUrl(url).catch(ignore) : undefined;
  }, [navigation, coverageDocuments, policy]);
}
