/*
 * Lists the tools it is given as cards under a heading, in the order of the array. A pressed card
 * passes its own tool to the shared `onClick`; its name, text and icon are looked up in toolLooks.
 */
import { memo } from 'react';
import { localize } from '@/localization/localize';
import { Title3Emphasized } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';
import { ToolCard, ToolRow } from '../parts/ToolCard';
import type { Tool } from './featureTools';
import { ToolIcon, toolDescription, toolName } from './toolLooks';

interface Handler {
  onClick: (tool: Tool) => void;
}

const ToolsItem = ({ tool, onClick }: Handler & { tool: Tool }) => (
  <ToolCard onPress={() => onClick(tool)}>
    <ToolRow icon={<ToolIcon tool={tool} />} name={toolName(tool)} description={toolDescription(tool)} />
  </ToolCard>
);

/**
 * memo compares props by identity, so it saves a render only if the parent passes the same array
 * and callback again.
 */
export const ToolsView = memo(function ToolsView({
  featureTools,
  onClick,
}: Handler & { featureTools: Tool[] }) {
  // Without tools the heading goes too.
  if (featureTools.length === 0) return null;
  return (
    <>
      <Heading accessibilityRole="header">{localize('TITLE')('More')}</Heading>
      {featureTools.map((tool) => (
        <ToolsItem key={tool} tool={tool} onClick={onClick} />
      ))}
    </>
  );
});

const Heading = styled(Title3Emphasized, { marginHorizontal: 16, marginVertical: 12 });
