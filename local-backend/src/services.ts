import { adsService } from './ads/service';
import { assistantService } from './assistant/service';
import { bffService } from './bff/service';
import { capacityService } from './capacity/service';
import { cartsService } from './carts/service';
import { catalogueService } from './catalogue/service';
import { claimsService } from './claims/service';
import { contentService } from './content/service';
import { customerService } from './customer/service';
import { digitalService } from './digital/service';
import { gatewayService } from './gateway/service';
import { listsService } from './lists/service';
import { localService } from './local/service';
import { loyaltyService } from './loyalty/service';
import { mapsService } from './maps/service';
import { ordersService } from './orders/service';
import { pagesService } from './pages/service';
import { paymentsService } from './payments/service';
import { documentsService } from './pharmacy/documents';
import { patientsService } from './pharmacy/patientRoutes';
import { pharmacyService } from './pharmacy/service';
import { pushService } from './push/service';
import { remoteConfigurationService } from './remote-configuration/service';
import { returnsService } from './returns/service';
import { storesService } from './stores/service';
import { tillService } from './till/service';
import { webSiteService } from './web-site/service';

/** In the order of seeding: a seed may read the state of the services before it. */
export const services = [
  customerService,
  gatewayService,
  bffService,
  mapsService,
  catalogueService,
  storesService,
  pagesService,
  contentService,
  webSiteService,
  adsService,
  capacityService,
  paymentsService,
  loyaltyService,
  tillService,
  cartsService,
  ordersService,
  returnsService,
  claimsService,
  listsService,
  digitalService,
  assistantService,
  documentsService,
  patientsService,
  pharmacyService,
  pushService,
  remoteConfigurationService,
  localService,
];
