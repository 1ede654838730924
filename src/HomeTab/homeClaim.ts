/** A claim of the home product, as the gateway tells it. */
export interface HomeClaim {
  incidentId: string;
  status: string;
  statusMessage: string | null;
  lastUpdate: string | null;
  appointmentDate: string | null;
  appointmentTimeslot: string | null;
  serviceProvider: { address?: string; phoneNumber?: string } | null;
}

export const isClosed = ({ status }: Pick<HomeClaim, 'status'>): boolean => status.toLowerCase() === 'closed';
