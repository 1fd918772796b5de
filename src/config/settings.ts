/**
 * Everything that differs between deployments. It imports nothing, so that the practice site reads the same addresses.
 */
export const settings = {
  /** Central services: site and domain lists, versions, push tokens, documents, help desk, chat assistant. */
  centralHost: 'https://central.tarvo.example',

  /** Services that run at every site, each as a host under the site's own domain: "https://" + label + "." + domain. */
  siteHostLabels: {
    siteApi: 'employee',
    registration: 'registration',
    logoutRecord: 'auth',
    safetyAnalytics: 'safety',
    goodsRequests: 'rkb',
    technicalReports: 'tar',
    masterData: 'masterdata',
    unitMasterData: 'units',
    cashlessTreatments: 'cashless',
    kpi: 'kpi',
    trips: 'trip',
    gainLoss: 'gainloss',
    deviceReports: 'device-reports',
    deviceData: 'device-data',
    deviceDataWeb: 'device-data-web',
  },

  /** The central attendance service, and the 64 hexadecimal digits by which it knows the application. */
  hris: { root: 'https://hris.tarvo.example/hris-service-production', appKey: '0'.repeat(64) },

  /** The central service that pays expenses back, and the organisation named to it when the employee's own is unknown. */
  reimbursement: { root: 'https://reimbursement.tarvo.example', organizationId: `c${'0'.repeat(24)}` },

  /** The central service that keeps events, and the organisation named to it when the employee's own is unknown. */
  events: { root: 'https://events.tarvo.example', organizationId: `c${'1'.repeat(24)}` },

  /** The organisation that is named to the help desk, whoever writes. */
  helpDesk: { organizationId: `c${'2'.repeat(24)}` },

  /** The 64 hexadecimal digits by which the chat assistant knows the application. */
  chatbot: { webhookSecret: '1'.repeat(64) },

  /** Where the employees' cooperative keeps its accounts. */
  cooperativeRoot: 'https://cooperative.tarvo.example',

  /** The head office's reports of all sites' equipment. */
  headOfficeReportsRoot: 'https://reports.tarvo.example',

  /** The head office's service that keeps adjustments of account amounts. */
  accountAdjustmentsRoot: 'https://adjustments.tarvo.example',

  /** The head office's documents: on safety and the environment, awards, and projects of the quality circles. */
  k3DocumentsRoot: 'https://k3-documents.tarvo.example',
  awardsRoot: 'https://awards.tarvo.example',
  qccRoot: 'https://qcc.tarvo.example',

  /** The service that keeps the audits of mechanics, and the 18 characters by which it knows the application. */
  audits: { root: 'https://audits.tarvo.example/mdp-service', clientId: 'practice-client-01' },

  /** The service that keeps the employees' wallets and pays their bills, and the 18 characters by which it knows the application. */
  wallet: { root: 'https://wallet.tarvo.example', clientId: 'practice-client-02' },

  /** The public domain of the site whose safety figures some pages show, whoever looks at them. */
  safetyFiguresDomain: 'tvo-haz.alt',

  /** The activity code by which the sites book a loader's waywork. It begins with "DW". */
  wayworkCode: 'DW01',

  /** The public domain of the site whose units the board of readiness and the speeds by GPS show, whoever looks at it. */
  unitStatusDomain: 'tvo-qo.alt',

  /** Employees who see some services whatever their role. */
  serviceNrps: {
    dar: ['35118'],
    stopwatchAndUnitStatus: ['35118'],
    equipmentActivity: ['35118'],
  },

  /**
   * Serves while no site list could be fetched. The position in this list is the site's id, stored on phones: append
   * new sites, never reorder. `local` is the site API's root on the site's own network, where it has one.
   */
  sites: [
    { name: 'QRN', domain: 'tvo-qrn.alt', local: 'http://qrn.lan.example/api/tarvo-employee-api' },
    { name: 'QO', domain: 'tvo-qo.alt', local: 'http://qo.lan.example/api/tarvo-employee-api' },
    { name: 'LOV', domain: 'tvo-lov.alt', local: 'http://lov.lan.example/api/tarvo-employee-api' },
    { name: 'HO', domain: 'tvo-ho.alt', local: 'http://ho.lan.example/api/tarvo-employee-api' },
    { name: 'GWE', domain: 'tvo-gwe.alt', local: 'http://gwe.lan.example/api/tarvo-employee-api' },
    { name: 'RUT', domain: 'tvo-rut.alt', local: 'http://rut.lan.example/api/tarvo-employee-api' },
    { name: 'VAJ', domain: 'tvo-vaj.alt', local: 'http://vaj.lan.example/api/tarvo-employee-api' },
    { name: 'DUV', domain: 'tvo-duv.alt', local: 'http://duv.lan.example/api/tarvo-employee-api' },
    { name: 'NOQ', domain: 'tvo-noq.alt', local: 'http://noq.lan.example/api/tarvo-employee-api' },
    { name: 'YEL', domain: 'tvo-yel.alt', local: 'http://yel.lan.example/api/tarvo-employee-api' },
    { name: 'KORB', domain: 'tvo-korb.alt', local: 'http://korb.lan.example/api/tarvo-employee-api' },
    { name: 'FUS', domain: 'tvo-fus.alt', local: 'http://fus.lan.example/api/tarvo-employee-api' },
    { name: 'WIT', domain: 'tvo-wit.alt', local: 'http://wit.lan.example/api/tarvo-employee-api' },
    { name: 'HAZ', domain: 'tvo-haz.alt', local: 'http://haz.lan.example/api/tarvo-employee-api' },
    { name: 'JOM', domain: 'tvo-jom.alt', local: 'http://jom.lan.example/api/tarvo-employee-api' },
    { name: 'PEL', domain: 'tvo-pel.alt' },
    { name: 'ORVEL', domain: 'tvo-orvel.alt' },
    { name: 'NAK', domain: 'tvo-nak.alt', local: 'http://nak.lan.example/api/tarvo-employee-api' },
    { name: 'VUK', domain: 'tvo-vuk.alt', local: 'http://vuk.lan.example:8001' },
    { name: 'TIB', domain: 'tvo-tib.alt', local: 'http://tib.lan.example/api/tarvo-employee-api' },
    { name: 'LUR', domain: 'tvo-lur.alt', local: 'http://lur.lan.example:8001' },
    { name: 'BOG', domain: 'tvo-bog.alt', local: 'http://bog.lan.example:8001' },
  ],

  /** Bundle identifiers that begin so are production builds. */
  productionBundlePrefix: 'com.tarvo.team',

  /** Base64 of the Curve25519 public key to which the diagnostic log is sealed. Without it no log is kept. */
  logRecipientKey: '',

  /** The vendor's logo in the version footer. */
  vendorLogo: 'https://central.tarvo.example/assets/vendor-logo.png',

  /** The company's logo above the forms for signing in and registering, and the two lines under it. */
  companyLogo: 'https://central.tarvo.example/assets/company-logo.png',
  companyCaptions: { small: 'PT Tarvo Mitra Karya', large: 'Tarvo' },
};
