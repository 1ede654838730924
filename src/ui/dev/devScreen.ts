import type { ComponentType } from 'react';
import type { RouteName } from '@/config/routes';

/** An entry of the developers' menu. */
export interface DevScreen {
  // biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own
  component: ComponentType<any>;
  title?: string;
  /** Where other features open it by another name than its key. */
  route?: RouteName;
}
