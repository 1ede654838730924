interface Found {
  hasUserManualContentItems: boolean;
  hasVideoContentItems: boolean;
  hasLifestyleContentItems: boolean;
}

/** Manuals and videos share a line only when lifestyle content follows them. */
export function getCardExpansionInfo({
  hasUserManualContentItems,
  hasVideoContentItems,
  hasLifestyleContentItems,
}: Found) {
  const shareLine = hasUserManualContentItems && hasVideoContentItems && hasLifestyleContentItems;
  return {
    isUserManualCardExpanded: hasUserManualContentItems && !shareLine,
    isVideoCardExpanded: hasVideoContentItems && !shareLine,
  };
}
