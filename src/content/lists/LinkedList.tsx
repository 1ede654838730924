import type { ComponentType } from 'react';
import type { LinkedListProps } from './LinkedItemsView';
import { type LinkedListActions, useLinkedList } from './useLinkedList';

interface Props extends Omit<LinkedListProps, keyof LinkedListActions> {
  Presenter: ComponentType<LinkedListProps>;
  /** False opens a PDF as any other page. */
  knowsPdfs?: boolean;
}

/** A list of outside content at work. */
export function LinkedList({ Presenter, knowsPdfs = true, ...content }: Props) {
  const { actions, overlays } = useLinkedList(content.device, { knowsPdfs });
  return (
    <>
      <Presenter {...content} {...actions} />
      {overlays}
    </>
  );
}
