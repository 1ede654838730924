import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { styled, theme } from '@/ui/theme/styled';
import { isEmbedded } from '../embedding/useInventorySetup';

export const Page = styled(View, { flex: 1, backgroundColor: theme.colors.backgroundNeutral });

/** The end of a page clears the tab bar and the support button. */
export const BottomTabMargin = styled(View, { flexGrow: 1, marginBottom: 100 });

export const lightShadow: ViewStyle = { boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.15)' };

interface ConditionalWrapperProps extends PropsWithChildren {
  condition: boolean;
  wrapper: (children: ReactNode) => ReactNode;
}

const ConditionalWrapper = ({ condition, wrapper, children }: ConditionalWrapperProps) =>
  condition ? wrapper(children) : children;

const scrolling = (content: ReactNode) => <ScrollView>{content}</ScrollView>;

/**
 * Inside a host's frame it is the host's page that scrolls.
 * @offered A long list scrolls by itself.
 */
export const MobileOnlyScrollView = ({ children }: PropsWithChildren) => (
  <ConditionalWrapper condition={!isEmbedded()} wrapper={scrolling}>
    {children}
  </ConditionalWrapper>
);
