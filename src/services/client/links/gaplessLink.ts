/*
 * Passes the data of each result through withoutGaps and keeps its other fields.
 */
import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { withoutGaps } from '../../helpers/withoutGaps';

export const gaplessLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(map((result) => ({ ...result, data: withoutGaps(result.data) }))),
);
