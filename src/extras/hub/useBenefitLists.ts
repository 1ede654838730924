/*
 * Supplies the hub with its lists: the phone's benefits, the tools and the benefits of the user's
 * policy. The tools are computed while rendering; the other two arrive later and use useHold until
 * they have a value. The policy's benefits come from two sources, the cache for a quick start and
 * the gateway for the final word.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { Benefit } from '@/config/benefits';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { whenAnswered } from '@/services/helpers/whenAnswered';
import { useProtectionReportFeature } from '@/services/protection/useProtectionReportFeature';
import { useHold } from '@/ui/loading/Together';
import { type EnrolledBenefit, getEnrolledBenefits, getKnownBenefits } from '../enrolledBenefits';
import { getFeatureTools, type Tool } from '../tools/featureTools';
import { getFeatureBenefits, useHasBenefitFeatures } from './featureBenefits';

/**
 * One shared array, so that memos and effects of the caller don't see a new list at each render
 * before the first answer.
 */
const none: Benefit[] = [];

export function useEnabledBenefits(): Benefit[] {
  const flags = useHasBenefitFeatures();
  const [benefits, setBenefits] = useState<Benefit[]>();
  useHold(benefits === undefined);
  // If the joined names are equal, the known array stays and the openers that depend on it aren't
  // rebuilt. What whenAnswered returns becomes the cleanup of the effect.
  useEffect(
    () =>
      whenAnswered(getFeatureBenefits(flags), (next) =>
        setBenefits((known) => (known?.join('|') === next.join('|') ? known : next)),
      ),
    [flags],
  );
  return benefits ?? none;
}

export function useTools(): Tool[] {
  const { findMyDeviceFeature, isStorageManagerFeatureEnabled } = useFeatures();
  const { shouldShowProtectionReportToolsCard } = useProtectionReportFeature();
  return useMemo(
    () =>
      getFeatureTools(
        findMyDeviceFeature,
        isStorageManagerFeatureEnabled,
        shouldShowProtectionReportToolsCard,
      ),
    [findMyDeviceFeature, isStorageManagerFeatureEnabled, shouldShowProtectionReportToolsCard],
  );
}

/** The benefits of the user's policy, where the tenant has such. Asked for at each visit until the gateway has answered. */
export function useEnrolledBenefits(): EnrolledBenefit[] | undefined {
  const [benefits, setBenefits] = useState<EnrolledBenefit[]>();
  // A ref, because the focus callback has no dependencies and must still see the current value.
  const isAnswered = useRef(false);
  useHold(whiteLabelConfiguration.isEnrolledBenefitsEnabled === true && benefits === undefined);
  useFocusEffect(
    useCallback(() => {
      if (!whiteLabelConfiguration.isEnrolledBenefitsEnabled || isAnswered.current) return;
      // The cache only fills a gap: once something is shown, a late cached list can't replace it.
      getKnownBenefits().then((known) => setBenefits((shown) => shown ?? known), ignore);
      void getEnrolledBenefits().then((result) => {
        // Visits in quick succession can have several requests under way; the first real answer
        // wins and the others are dropped.
        if (isAnswered.current) return;
        isAnswered.current = !result.hasFailed;
        // A failure keeps the list already shown. With nothing shown yet it sets the empty list of
        // the failed result, which ends the hold, while isAnswered stays false and the next visit
        // asks again.
        setBenefits((shown) => (result.hasFailed && shown) || result.benefits);
      });
    }, []),
  );
  return benefits;
}
